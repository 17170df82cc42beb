/*
 * Turns whatever a failed request throws into a sentence for the user. It goes from the special to
 * the general: a timeout, a failure without an answer from the exchange, a known code, and last a
 * text made from the refusal itself.
 */
import { amount } from '../format';
import { Refused } from './request';

const TEXTS: Record<string, string | ((context: Record<string, unknown>) => string)> = {
  // A missing amount of "12.5" reads "12.50 USD more is needed."
  insufficient_margin: ({ required_additional_balance: missing }) =>
    `Not enough funds. ${amount(Number(missing))} more is needed.`,
  risk_limits_breached: 'The order exceeds your position limit.',
  max_orders_count_exceeded: ({ limit }) => `You can have at most ${limit} open orders.`,
  market_disrupted: 'Trading in this contract is paused.',
  market_disrupted_cancel_only_mode: 'Orders in this contract can only be cancelled now.',
  market_disrupted_post_only_mode: 'An auction is running: only limit orders that wait are taken.',
  no_liquidity_for_market_order: 'Nobody takes the other side now. Try a limit order.',
  no_position_for_reduce_only: 'There is no position to reduce.',
  no_position_left_for_reduce_only: 'Your open orders already close the whole position.',
  immediate_execution_stop_order: 'The market has already passed this trigger price.',
  immediate_liquidation: 'The position would be liquidated at once.',
  open_order_not_found: 'The order is no longer open.',
  unauthorized: 'Your login has ended. Log in again.',
  // With a count of 3 and a maximum of 5, the user reads that 2 attempts are left.
  invalid_password: ({ count, max_attempts: most }) =>
    `Wrong password. ${Number(most) - Number(count)} attempts left.`,
  user_not_found: 'There is no account with this e-mail address.',
  login_blocked: 'Too many attempts. Try again in 15 minutes.',
  invalid_login_otp: 'Wrong code.',
  invalid_mfa_code: 'Wrong authenticator code.',
};

/** What the user reads when something was turned down or went wrong. */
export function refusalText(error: unknown): string {
  // An order may have been taken although its answer was lost.
  if (error instanceof DOMException && error.name === 'TimeoutError') {
    return 'No answer came. See whether it was done before you try again.';
  }
  if (!(error instanceof Refused)) return 'The exchange cannot be reached. Try again.';
  // A plain lookup would also find inherited members, so a code such as "constructor" would yield
  // a function that is no text of ours.
  const text = Object.hasOwn(TEXTS, error.code) ? TEXTS[error.code] : undefined;
  if (typeof text === 'function') return text(error.context);
  if (text) return text;
  const [fault] = (error.context.schema_errors as { message: string }[] | undefined) ?? [];
  // The first schema error goes before the code. Without one, "internal_server_error" becomes
  // "Internal server error."
  const words = fault?.message ?? error.code.replaceAll('_', ' ');
  return `${words.charAt(0).toUpperCase()}${words.slice(1)}.`;
}
