/*
 * Checks account equity, currency conversion and margin percentages. The equity cases share one
 * position and one set of lookups, so their results differ only by balance, margin mode and
 * whether live prices are used.
 */
import type { BalanceWithAsset, PositionWithProduct } from '../records';
import {
  calculatePercentageForIMAndMM,
  checkNonWhiteListedAccount,
  convertFromINRtoUSD,
  convertFromUSDtoINR,
  getTotalTradingEquity,
  getUSDTSpot,
  getWalletBalanceItemEquity,
} from './equity';

/**
 * The minimum precision sets how many decimals the equity text keeps.
 */
const USD = { id: 5, symbol: 'USD', minimum_precision: 2 };
const BTC = { id: 2, symbol: 'BTC', minimum_precision: 4 };
const balanceOf = (asset: typeof USD, balance: string): BalanceWithAsset => ({
  asset_id: asset.id,
  asset_symbol: asset.symbol,
  balance,
  asset,
});

/** The server counts 5 of unrealised PnL, live prices give 10. */
const position: PositionWithProduct = {
  product_id: 27,
  product_symbol: 'BTCUSD',
  size: 1,
  entry_price: 100,
  unrealized_pnl: '5',
  product: {
    id: 27,
    symbol: 'BTCUSD',
    contract_type: 'perpetual_futures',
    notional_type: 'vanilla',
    contract_value: 1,
    tick_size: '0.5',
    settling_asset_id: USD.id,
  },
};

/**
 * The position settles in USD, and the portfolio PnL belongs to the same asset, so only the USD
 * balance gains from either.
 */
const ACCOUNT = {
  openPositions: [position],
  getAssetSymbolById: (id: number) => (id === USD.id ? 'USD' : 'BTC'),
  getMarkPriceObjectFromSocketByProductId: () => ({ mark_price: 110 }),
  portfolioPositionsUpl: '300',
  portfolioEnabledAssetId: USD.id,
};

// On a balance of 1000, live prices add 10, the server's figure 5 and portfolio margin 300.
// Without live prices the margin mode makes no difference.
it.each([
  ['live prices', 'isolated', true, 1010],
  ['no live prices', 'isolated', false, 1005],
  ['portfolio margin', 'portfolio', true, 1300],
  ['portfolio margin without live prices', 'portfolio', false, 1005],
])('trading equity with %s', (_name, activeMarginMode, isMarkPriceAvailable, expected) => {
  const { totalTradingEquity } = getTotalTradingEquity({
    ...ACCOUNT,
    balanceArray: [balanceOf(USD, '1000')],
    activeMarginMode,
    isMarkPriceAvailable,
  });
  expect(totalTradingEquity).toBe(expected);
});

// Only two rows count: 850 rupees and 0.5 × 1700 = 850 for BTC, together 1700, or 20 dollars at
// 85. The second BTC row repeats an asset id, ETH has no price and SOL has no id.
it('values each spot asset once, in rupees, and converts the sum', () => {
  const spotProductsWithBalances = [
    { assetId: 1, assetSymbol: 'INR', balance: '850', index: 'INR' },
    { assetId: 2, assetSymbol: 'BTC', balance: '0.5', index: '.QVXBTINR' },
    { assetId: 2, assetSymbol: 'BTC', balance: '9', index: '.QVXBTINR' },
    { assetId: 3, assetSymbol: 'ETH', balance: '7', index: '.QVETHINR' },
    { assetSymbol: 'SOL', balance: '7', index: '.QVXBTINR' },
  ];
  const wallet = { ...ACCOUNT, spotProductsWithBalances, spotPriceMap: { '.QVXBTINR': '1700' } };
  expect(getTotalTradingEquity({ ...wallet, assetToFiatValue: '85' })).toEqual({
    totalSpotWalletBalance: 20,
    totalTradingEquity: 0,
  });
  // Without a rate the sum is divided by 1 and so stays in rupees.
  expect(getTotalTradingEquity(wallet).totalSpotWalletBalance).toBe(1700);
});

it('prices an asset in the settling currency', () => {
  const prices: Record<string, string> = { '.QVXBTUSD': '60000', '.QVETHUSD': '3000' };
  const spot = (assetSymbol: string) =>
    getUSDTSpot({
      getSpotPriceFromSocketBySymbol: (symbol) => prices[symbol],
      assetSymbol,
      vanillaSettlingAsset: 'USD',
    });
  // USD and USDT are worth 1 without a lookup; SOL has no price and gives 0.
  expect(['USD', 'USDT', 'BTC', 'ETH', 'SOL'].map(spot)).toEqual([1, 1, 60000, 3000, 0]);
});

it('shows the equity of one balance', () => {
  const wallet = { ...ACCOUNT, getSpotPriceFromSocketBySymbol: () => 60000 };
  const dollars = balanceOf(USD, '1234.567');
  const bitcoin = balanceOf(BTC, '0.123456');
  // Live prices are off by default, so the server's 5 is added: 1239.567, cut rather than rounded.
  expect(getWalletBalanceItemEquity({ ...wallet, coinDetail: dollars })).toBe('1,239.56');
  expect(getWalletBalanceItemEquity({ ...wallet, coinDetail: bitcoin })).toBe('0.1234');
  // The price applies to the uncut balance: 0.123456 × 60000 is 7407.36, while the cropped 0.1234
  // would give 7404.
  expect(getWalletBalanceItemEquity({ ...wallet, coinDetail: bitcoin, returnUSDT: true })).toBe(
    '7,407.36',
  );
});

// Percentages below 1 keep two decimals, others one, both cut. An equity of exactly 0 gives null,
// a negative one 0.
it.each([
  [12.349, 100, 0, 12.3],
  [0.559, 100, 0, 0.55],
  [250, 100, 100, 125],
  [0, 100, 0, 0],
  [50, 100, -100, null],
  [50, 100, -200, 0],
])('a margin of %s takes %s + %s by %s %%', (margin, balance, pnl, expected) => {
  expect(calculatePercentageForIMAndMM(margin, balance, pnl)).toBe(expected);
});

it('converts between dollars and rupees', () => {
  expect(convertFromUSDtoINR('1.5', 85)).toBe(127.5);
  // Unlike the cropped equity texts, this one is rounded: 100 ÷ 85 is 1.176.
  expect(convertFromINRtoUSD(100, '85')).toBe('1.18');
  expect(convertFromINRtoUSD(100, undefined)).toBe('0.00');
});

it('recognises a deposit from an account that is not listed', () => {
  const deposit = (error_code: string) => ({ meta_data: { error_code } });
  expect(checkNonWhiteListedAccount(deposit('non_whitelisted_bank_account_transaction'))).toBe(
    true,
  );
  expect(checkNonWhiteListedAccount(deposit('other'))).toBe(false);
  // A deposit without metadata counts as not refused for this reason.
  expect(checkNonWhiteListedAccount({})).toBe(false);
});
