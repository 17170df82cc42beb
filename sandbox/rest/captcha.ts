import { z } from 'zod';
import { Refusal } from '../world/refusal';

/** Any text passes the bot check but this one, which lets a tester fail it. */
const FAILING_TOKEN = 'bad';

export const captcha = z.object({ recaptcha_response: z.string().default('') });

export function checkCaptcha(
  { recaptcha_response: token }: z.output<typeof captcha>,
  refusal = 'invalid_captcha',
): void {
  if (token === '' || token === FAILING_TOKEN) throw new Refusal(refusal);
}
