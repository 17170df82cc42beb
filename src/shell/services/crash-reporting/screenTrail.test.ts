/*
 * Walks through one sequence of screens, whose steps build on each other because the trail lives
 * in module variables.
 */
import { nameScreenSpan, setPreviousScreen, setWebViewDestination } from './screenTrail';

it('names the way from screen to screen, and to a page once', () => {
  expect(nameScreenSpan('Home')).toBe('Home');
  setPreviousScreen('Home');
  expect(nameScreenSpan('Home')).toBe('Home');
  expect(nameScreenSpan('Markets')).toBe('Home->Markets');
  setWebViewDestination('TRADE');
  expect(nameScreenSpan('WEBVIEW')).toBe('Home->WEBVIEW->TRADE');
  // The call before has used up "TRADE".
  expect(nameScreenSpan('WEBVIEW')).toBe('Home->WEBVIEW');
  setPreviousScreen('WEBVIEW');
  setWebViewDestination('CHARTS');
  // Previous and present screen are the same, so the name appears once.
  expect(nameScreenSpan('WEBVIEW')).toBe('WEBVIEW->CHARTS');
});
