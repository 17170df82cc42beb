import type { Side } from '@/config/constants/trading';

interface SlippageWarningProps {
  side: Side;
  size: string;
  quantityCurrency: string | undefined;
  type: 'trade' | 'confirm_order';
}
/** Under construction. */
export function SlippageWarning(_: SlippageWarningProps) {
  return null;
}
