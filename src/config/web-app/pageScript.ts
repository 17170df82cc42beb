/**
 * The script that raises a message in the hosted page. With an origin it does nothing on pages of any
 * other: those could have put a function of their own in the place of `postMessage`.
 */
export function generateOnMessageFunction(name: string, data?: unknown, origin?: string): string {
  const message = JSON.stringify({ payload: { data, name }, type: 'RN_MESSAGE_EVENTS' });
  const guard = origin
    ? `if (location.origin !== ${escapeForScript(JSON.stringify(origin))}) return; `
    : '';
  return `(function () { ${guard}window.postMessage(${escapeForScript(message)}, '*'); })();
true;`;
}

/** Keeps texts inside JSON from closing the script element or a line of the script. */
function escapeForScript(json: string): string {
  return json.replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
