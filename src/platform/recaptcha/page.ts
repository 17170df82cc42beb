/** Text that is safe within a script of a page: no closing tag, no line end that ends a string. */
const asScriptText = (value: unknown) =>
  JSON.stringify(value)
    .replaceAll('<', '\\u003c')
    .replaceAll('\u2028', '\\u2028')
    .replaceAll('\u2029', '\\u2029');

/** A script that hangs would leave the user waiting without end. */
const LOAD_LIMIT_MS = 15_000;

/** The page in which phones run the vendor's script. It reports `{ kind, value }` as JSON. */
export const recaptchaPage = (siteKey: string, size: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>html, body { margin: 0; height: 100%; background: transparent }</style>
<div id="check"></div>
<script>
  const options = ${asScriptText({ sitekey: siteKey, size })};
  const report = (kind, value) =>
    window.ReactNativeWebView.postMessage(JSON.stringify({ kind, value }));
  let widget, limit, isLoading = false, isWanted = false, isPuzzleShown = false;

  function load() {
    const script = document.createElement('script');
    script.src = 'https://www.google.com/recaptcha/api.js?onload=loaded&render=explicit';
    isLoading = true;
    document.head.append(script);
  }
  // Hears of the scripts that the vendor's first one loads, too.
  addEventListener('error', ({ target }) => {
    if (target.tagName === 'SCRIPT') giveUp();
  }, true);

  function giveUp() {
    if (widget !== undefined) return;
    isWanted = isLoading = false;
    report('error', 'The check has not loaded.');
  }
  function start() {
    isWanted = true;
    if (widget === undefined) {
      // The connection may be back.
      if (!isLoading) load();
      clearTimeout(limit);
      limit = setTimeout(() => { if (isWanted) giveUp(); }, ${LOAD_LIMIT_MS});
      return;
    }
    grecaptcha.reset(widget);
    grecaptcha.execute(widget);
  }
  function stop() {
    isWanted = false;
    if (widget !== undefined) grecaptcha.reset(widget);
  }
  function watchPuzzle() {
    const frame = document.querySelector('iframe[src*="/recaptcha/"][src*="/bframe"]');
    const box = frame && frame.parentElement.parentElement;
    const isShown = Boolean(box) && getComputedStyle(box).visibility === 'visible';
    if (isShown === isPuzzleShown) return;
    isPuzzleShown = isShown;
    report(isShown ? 'shown' : 'hidden');
    // A solved puzzle is hidden before its token is handed over.
    if (!isShown) setTimeout(() => { if (isWanted) { isWanted = false; report('close'); } }, 300);
  }
  function loaded() {
    if (widget !== undefined) return;
    widget = grecaptcha.render('check', {
      ...options,
      callback(token) { isWanted = false; report('verify', token); },
      'expired-callback': () => report('expire'),
      'error-callback': () => report('error', 'The check could not be made.'),
    });
    new MutationObserver(watchPuzzle)
      .observe(document.body, { attributeFilter: ['style'], childList: true, subtree: true });
    report('load');
    if (isWanted) grecaptcha.execute(widget);
  }
  load();
</script>`;
