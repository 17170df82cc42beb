/*
 * Renders the fee terms against a scripted server and checks the drawn text, so the queries, the
 * offer check and the rate formatting run together. A table row sets the preferences, the product
 * and the side, while the products and the open offer stay the same. The free case needs a call, a
 * purchase and a near settlement at once; the rows after it break one of these conditions each.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import '@/config/texts/i18n';
import type { Side } from '@/config/constants/trading';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { ApiProviders, logIn, scriptedServer } from '@/data/api/testing/scriptedServer';
import { MakerTakerFees } from './MakerTakerFees';

/**
 * Evaluated as the module loads, so 2 hours stays well inside the offer's 12-hour window while the
 * tests run.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
const RATES = { maker_commission_rate: '-0.0002', taker_commission_rate: '0.00033333' };
const PRODUCTS = [
  { ...RATES, id: 1, symbol: 'BTCUSD', contract_type: 'futures' },
  { ...RATES, id: 2, symbol: 'C-1', contract_type: 'call_options', settlement_time: inHours(2) },
  // A month and two hours are not two hours.
  { ...RATES, id: 3, symbol: 'C-2', contract_type: 'call_options', settlement_time: inHours(746) },
  { ...RATES, id: 4, symbol: 'M-1', contract_type: 'move_options', settlement_time: inHours(2) },
];

/**
 * Draws nothing until the products are there, so the fees never mount without the contract they
 * look up.
 */
const Fees = (props: { productId: number; side: Side }) => {
  const { isSuccess } = useProductsRedactedQuery();
  return isSuccess && <MakerTakerFees {...props} />;
};

const DISCOUNT = { vip_level: 2, vip_discount_factor: '0.1' };

// With the discount the taker pays 0.033333% × 0.9 = 0.0299997%, which is cropped to 0.0299%;
// rounding would show 0.03%.
it.each<[string, object, number, Side, string, string]>([
  ['a discount', DISCOUNT, 1, 'buy', 'VIP 2 (10% Discount)', 'Maker 0.018%Taker 0.0299%'],
  ['no discount', {}, 1, 'buy', 'VIP 0 (- Discount)', 'Maker 0.02%Taker 0.0333%'],
  ['a call about to settle', {}, 2, 'buy', 'VIP 0 (- Discount)', 'Maker 0.00Taker 0.00'],
  ['its sale', {}, 2, 'sell', 'VIP 0 (- Discount)', 'Maker 0.02%Taker 0.0333%'],
  ['a call of next month', {}, 3, 'buy', 'VIP 0 (- Discount)', 'Maker 0.02%Taker 0.0333%'],
  ['a MOVE option', {}, 4, 'buy', 'VIP 0 (- Discount)', 'Maker 0.02%Taker 0.0333%'],
])('tells the fees with %s', async (_name, preferences, productId, side, level, rates) => {
  scriptedServer({
    'GET /v2/assets': { result: [] },
    'GET /v2/spot_indices': { result: [] },
    'GET /v2/products/redacted': { result: PRODUCTS },
    'GET /v2/users/trading_preferences': { result: preferences },
    'GET /v2/offers': {
      result: [
        { offer_type: 'zero_fee_options_buying', meta_data: { max_tc_claimable_threshold: 100 } },
      ],
    },
    'GET /v2/offers/applied': { result: [] },
  });
  logIn();
  render(<Fees productId={productId} side={side} />, { wrapper: ApiProviders });
  // Preferences and offers may arrive after the first drawing, so both texts are checked again
  // until they fit.
  await waitFor(() => {
    const text = textOf(screen.toJSON());
    expect(text).toContain(level);
    expect(text).toContain(rates);
  });
});

type Drawn = ReturnType<typeof screen.toJSON> | string;

/**
 * Joins the strings depth first with nothing between them, hence no space in "0.018%Taker". A null
 * drawing gives an empty string.
 */
function textOf(drawn: Drawn): string {
  if (typeof drawn === 'string') return drawn;
  if (Array.isArray(drawn)) return drawn.map(textOf).join('');
  return (drawn?.children ?? []).map((child) => textOf(child as Drawn)).join('');
}
