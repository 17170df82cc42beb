/*
 * Checks when the margin mode blocks a contract, starting from an order that both portfolio and
 * cross margin accept.
 */
import { showPortfolioTradeBlockedMessage } from './marginModes';

const order = {
  enabledPortfolios: { '.QVXBTUSD': {} },
  contractType: 'perpetual_futures',
  spotIndexSymbol: '.QVXBTUSD',
  settlingAssetSymbol: 'USD',
  vanillaSettlingAsset: 'USD',
};

// MOVE and spot contracts are exempt before the mode is looked at, so a missing portfolio list or
// a foreign settling currency does not block them.
it.each([
  ['portfolio', {}, false],
  ['portfolio', { spotIndexSymbol: '.QVETHUSD' }, true],
  ['portfolio', { enabledPortfolios: undefined }, true],
  ['portfolio', { enabledPortfolios: undefined, contractType: 'move_options' }, false],
  ['cross', {}, false],
  ['cross', { settlingAssetSymbol: 'USDT' }, true],
  ['cross', { settlingAssetSymbol: 'USDT', contractType: 'spot' }, false],
  ['isolated', { settlingAssetSymbol: 'USDT', enabledPortfolios: undefined }, false],
  [undefined, { settlingAssetSymbol: 'USDT', enabledPortfolios: undefined }, false],
])('in %s margin mode, %j is blocked: %s', (marginMode, change, expected) => {
  expect(showPortfolioTradeBlockedMessage({ ...order, ...change, marginMode })).toBe(expected);
});
