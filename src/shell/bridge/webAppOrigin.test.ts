/*
 * Checks which addresses count as the web application and which merely lead to one of its pages,
 * with the two origins set apart.
 */
import { APP_URL } from '@/config/environment/environment';
import { isWebAppAddress, linkedWebAppPath, webAppPathOf } from './webAppOrigin';

// Only WEB_VIEW_URL is replaced; APP_URL stays real, so the standard site is matched by the second
// attempt of linkedWebAppPath.
jest.mock('@/config/environment/environment', () => ({
  ...jest.requireActual('@/config/environment/environment'),
  WEB_VIEW_URL: 'https://own-build.test/app/home',
}));

it.each([
  // Links lead there, but its messages are those of a stranger.
  ['the standard site', `${APP_URL}/app/deposit?from=home`, '/deposit?from=home', false],
  ['the site in its place', 'https://own-build.test/app/deposit', '/deposit', true],
  ['another site', 'https://elsewhere.test/app/deposit', undefined, false],
])('%s', (_name, address, path, isTrusted) => {
  expect(linkedWebAppPath(address)).toBe(path);
  expect(webAppPathOf(address)).toBe(isTrusted ? path : undefined);
  expect(isWebAppAddress(address)).toBe(isTrusted);
});
