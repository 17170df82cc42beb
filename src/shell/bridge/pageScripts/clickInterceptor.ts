/** Keeps in the web view what would open a window of its own, which phones do not have. */
export const clickInterceptor = `document.onclick = function (event) {
  var target = event.target;

  function open(address) {
    event.preventDefault();
    window.notifyNavigation(address);
    window.location = address;
    return false;
  }
  function isWebAddress(text) {
    try {
      return /^https?:$/.test(new URL(text).protocol);
    } catch (error) {
      return false;
    }
  }

  if (target.nodeName === 'A' && target.target === '_blank') return open(target.href);
  if (target.nodeName === 'IMG' && target.hasAttribute('alt')) {
    var text = target.getAttribute('alt');
    return isWebAddress(text) ? open(text) : true;
  }
  if (target.nodeName === 'svg' && String(target.classList) === 'share-icons') {
    if (window.isPermissionGranted !== true) window.notifyShare('printing share ....');
  }
};`;
