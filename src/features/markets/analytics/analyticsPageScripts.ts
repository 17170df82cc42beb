import { injectedScripts } from '@/shell/bridge/pageScripts/injectedScripts';

export const beforeAnalyticsPage = [
  ...injectedScripts,
  'window.isAnalyticsFromMarketsTab=true;',
].join('\n\n');

/** The client has bars of its own, so the page's header takes the place of those of the page. */
export const hidePageBars = `(function () {
  var style = document.createElement('style');
  style.textContent =
    '#mobile-bottom-navigation, #mobile-top-tabs-container, #mobile-header { display: none !important; }' +
    '#options-analytics-header { top: 0 !important; }';
  (document.head || document.documentElement).appendChild(style);
})();
true;`;
