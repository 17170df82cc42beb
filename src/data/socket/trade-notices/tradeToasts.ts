import { ports, type Toast } from '@/data/api/ports';

/** More than a screen shows at once. */
const MOST_ON_SHOW = 20;

let count = 0;
let latestIds: readonly string[] = [];

/** Notices about the user's own trades: they go with the login, while other notices stay. */
export const tradeToasts = {
  info: shownAs('info'),
  success: shownAs('success'),
  error: shownAs('error'),
  dismiss() {
    for (const id of latestIds) ports.toast.dismiss(id);
    latestIds = [];
  },
};

function shownAs(kind: 'info' | 'success' | 'error') {
  return (toast: Toast) => {
    count += 1;
    const id = `trade-${count}`;
    latestIds = [...latestIds, id].slice(-MOST_ON_SHOW);
    ports.toast[kind]({ ...toast, id });
  };
}
