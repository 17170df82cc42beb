/**
 * The first script of every page that the client may show in its web view. A phone puts the client's
 * own scripts and the messaging object into each page before its content; a browser cannot reach into
 * a frame that early, so the page takes both from the client's window: `window.__hostedPage`, an object
 * with `scripts` (text) and `postMessage(text)`. Outside the client, and on another origin, there is
 * none and the page is a plain web page.
 */
export const HOSTED_PAGE_SCRIPT = `<script>
(function () {
  var client;
  try {
    client = window.parent !== window && window.parent.__hostedPage;
  } catch (error) {
    // A page of another origin may not look at the client.
  }
  if (!client) return;
  window.ReactNativeWebView = { postMessage: function (text) { client.postMessage(text); } };
  var script = document.createElement('script');
  script.textContent = client.scripts;
  document.head.append(script);
  script.remove();
})();
</script>`;
