import type { SessionUser } from '@/config/names/sessionUser';
import { crashLogs } from '@/platform/crash-logs';

/** Tells the log that goes along with crash reports whose they are; an empty record means nobody's. */
export async function nameInCrashLog(user: SessionUser) {
  const { country = '', email = '', first_name = '', last_name = '' } = user;
  const id = String(user.id ?? '');
  // Both at once: nobody can log out in between.
  await Promise.all([
    crashLogs.setUserId(id),
    crashLogs.setAttributes({ country, email, id, name: `${first_name} ${last_name}` }),
  ]);
}
