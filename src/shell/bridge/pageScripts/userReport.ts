/** Tells once whom the page has stored as its user. Visitors have none, and scripts follow this one. */
export const userReport = `(function () {
  try {
    var user = JSON.parse(JSON.parse(localStorage.getItem('persist:root')).user);
    window.ReactNativeWebView.postMessage(
      JSON.stringify({ messageType: 'USER_DETAILS', payload: { user: user } })
    );
  } catch (error) {}
})();`;
