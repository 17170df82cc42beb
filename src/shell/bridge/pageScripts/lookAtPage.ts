/** "words" are a server's notice too, or the picture that stands there until the page's script has come. */
export const PAGE_CONTENTS = ['nothing', 'words', 'controls'] as const;
export type PageContent = (typeof PAGE_CONTENTS)[number];

/** Tells what there is to see. A component counts as something to use, as it may keep its parts to itself. */
export const lookAtPage = `(function () {
  // Another page is on its way, and will be looked at after its load.
  if (document.readyState !== 'complete') return;
  var CONTROL =
    'button,canvas,embed,iframe,input,object,select,textarea,video,[contenteditable],[role=button]';
  function isShown(part) {
    var box = part.getBoundingClientRect();
    // Frames that only count visitors have a border.
    return box.width > 8 && box.height > 8 && getComputedStyle(part).visibility === 'visible';
  }
  function isControl(part) {
    var isComponent = part.localName.indexOf('-') > 0 && part.matches(':defined');
    return isComponent || Boolean(part.shadowRoot) || (part.matches(CONTROL) && isShown(part));
  }
  var body = document.body;
  var isMoving = document.getAnimations && document.getAnimations().length > 0;
  var content = 'nothing';
  if ([].some.call(body.querySelectorAll('*'), isControl)) content = 'controls';
  else if (isMoving || body.innerText.trim() || [].some.call(body.querySelectorAll('img,svg'), isShown))
    content = 'words';
  window.ReactNativeWebView.postMessage(
    JSON.stringify({ messageType: 'PAGE_SEEN', payload: { content: content } })
  );
})();
true;`;
