/** @jest-environment jsdom */
import { recaptchaPage } from './page';

it('loads the check anew when it could not be loaded before, or hangs', () => {
  jest.useFakeTimers();
  const reports: string[] = [];
  // Set before the page is written, because its script runs at once and uses these.
  const page = Object.assign(window, {
    MutationObserver: class {
      observe() {}
    },
    ReactNativeWebView: { postMessage: (text: string) => reports.push(text) },
    grecaptcha: { render: () => 0, execute: jest.fn(), reset() {} },
  });
  const call = (name: string) => Reflect.get(window, name)();
  const scripts = () => document.querySelectorAll('script[src]');
  document.write(recaptchaPage('key', 'invisible'));

  scripts()[0]?.dispatchEvent(new Event('error'));
  expect(reports).toHaveLength(1);
  call('start');
  expect(scripts()).toHaveLength(2);
  // The second script neither loads nor fails, so it is the time limit of 15,000 ms that brings
  // the second report.
  jest.runAllTimers();
  expect(reports).toHaveLength(2);
  call('start');
  expect(scripts()).toHaveLength(3);
  // Told once, and not again when the time is up.
  scripts()[2]?.dispatchEvent(new Event('error'));
  jest.runAllTimers();
  expect(reports).toHaveLength(3);
  call('start');
  // Without a widget `start` only marks the check as wanted. `loaded` then renders widget 0 and
  // makes the single call to `execute`.
  call('loaded');
  expect(page.grecaptcha.execute).toHaveBeenCalledTimes(1);
});
