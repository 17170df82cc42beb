/**
 * Lets the page talk to the client, and reports each change of its address. Pages that nobody listens
 * to have no messaging object, and must work all the same.
 */
export const navigationReports = `(function () {
  function post(messageType, payload) {
    var client = window.ReactNativeWebView;
    if (client && client.postMessage) {
      client.postMessage(JSON.stringify({ messageType: messageType, payload: payload }));
    }
  }
  window.notifyNavigation = function (url) { post('HISTORY_CHANGE', { url: url }); };
  window.notifyConsole = function (message) { post('CONSOLE', { message: message }); };
  window.notifyShare = function (message) { post('SHARE', { message: message }); };
  window.notifyDownload = function (message) { post('DOWNLOAD', { message: message }); };

  function reporting(change) {
    return function (state, title, url) {
      var result = change.apply(this, arguments);
      window.notifyNavigation(url);
      return result;
    };
  }
  history.pushState = reporting(history.pushState);
  history.replaceState = reporting(history.replaceState);
  window.addEventListener('popstate', function () {
    window.notifyNavigation(document.location.pathname);
  });
})();`;
