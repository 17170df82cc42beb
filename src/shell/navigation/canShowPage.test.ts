/*
 * Checks `canShowPage` with a local exchange on localhost.
 */
import { canShowPage } from './canShowPage';

// `canShowPage` computes its local host while it loads, so the origin must be mocked beforehand.
jest.mock('@/config/environment/servers', () => ({
  ...jest.requireActual('@/config/environment/servers'),
  sandboxOrigin: 'http://localhost:4999',
}));

it.each([
  ['https://any.test/offers', true],
  ['http://localhost:5000/api/auth/token', true],
  ['http://any.test/offers', false],
  ['http://localhost.any.test/', false],
  ['http://localhost@any.test/', false],
  ['data:text/html,https://any.test/', false],
  ['javascript:alert(1)//https://any.test/', false],
  ['/offers', false],
  ['', false],
])('beside the local exchange, %s', (address, isShown) => {
  expect(canShowPage(address)).toBe(isShown);
});
