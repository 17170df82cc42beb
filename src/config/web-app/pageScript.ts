/**
 * The script that raises a message in the hosted page. Whoever injects it first makes sure that the
 * page shown is the exchange's own.
 */
export function generateOnMessageFunction(name: string, data?: unknown): string {
  const message = JSON.stringify({ payload: { data, name }, type: 'RN_MESSAGE_EVENTS' });
  return `(function () { window.postMessage(${escapeForScript(message)}, '*'); })();
true;`;
}

/** Keeps texts inside JSON from closing the script element or a line of the script. */
function escapeForScript(json: string): string {
  return json.replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
