/**
 * Tells whether there is anything to see. A page without its script is blank, and so is one of which nothing
 * came. What a component keeps to itself cannot be looked into, and counts as drawn.
 */
export const lookAtPage = `(function () {
  function isDrawn(part) {
    if (part.shadowRoot) return true;
    if (!/^(canvas|iframe|img|input|svg|video)$/i.test(part.nodeName)) return false;
    var box = part.getBoundingClientRect();
    return box.width > 1 && box.height > 1;
  }
  var body = document.body;
  var isBlank = !body || !(body.innerText.trim() || [].some.call(body.querySelectorAll('*'), isDrawn));
  window.ReactNativeWebView.postMessage(
    JSON.stringify({ messageType: 'PAGE_SEEN', payload: { isBlank: isBlank } })
  );
})();
true;`;
