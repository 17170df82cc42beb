import { get } from './exchange/request';
import { currentUser } from './session';

/** Takes the ones that change. The styles hide what the user has turned off. */
export function applyPreferences({ showCloseAllPosition: isShown }: Record<string, unknown>): void {
  if (typeof isShown !== 'boolean') return;
  document.documentElement.toggleAttribute('data-without-close-all', !isShown);
}

export async function loadPreferences(): Promise<void> {
  const user = currentUser();
  if (!user) return;
  try {
    const profile = await get<{ preferences: Record<string, unknown> }>('/v2/profile');
    if (user === currentUser()) applyPreferences(profile.preferences);
  } catch {
    // They stay as they were.
  }
}
