import { tFunc } from '@/config/texts/i18n';
import { getOrderRejectionMessage } from './getOrderRejectionMessage';

const USD = { id: 1, symbol: 'USD', precision: 2 };
const BTC = { id: 3, symbol: 'BTC', precision: 8 };
const ORDER = { side: 'Buy', size: '3', symbol: 'BTCUSD', position_size_limit: '500' };

it.each([
  ['no answer at all', undefined, {}, /^Your order couldn't be submitted/],
  ['a code without a text of its own', 'contract_expired', {}, /^Your order couldn't be submitted/],
  [
    'too little margin, in cents',
    'insufficient_margin',
    { asset: USD, available_balance: '12.349', required_additional_balance: '7.501' },
    /^Your order to Buy 3 contracts .* only 12\.34 USD available .* need 7\.51 USD more/,
  ],
  [
    'too little margin in a coin, of which a little is much',
    'insufficient_margin',
    { asset: BTC, available_balance: '0.01', required_additional_balance: '0.0000412' },
    / only 0\.01 BTC available .* need 0\.0000412 BTC more/,
  ],
  [
    'spot where the user lives in India',
    'spot_trading_blocked',
    { country: 'INDIA' },
    /^Spot trading is not allowed/,
  ],
  ['spot elsewhere', 'spot_trading_blocked', { country: '' }, /^You don't have trading privileges/],
  [
    'too much risk with an option',
    'liquidation_risk_limits_breached',
    { contractType: 'call_options' },
    /only reduce-only orders for options/,
  ],
  [
    'too much risk with a turbo option',
    'liquidation_risk_limits_breached',
    { contractType: 'turbo_call_options' },
    /basket orders/,
  ],
  [
    'a position that is full',
    'risk_limits_breached',
    { max_allowed_order_size: '' },
    /limit of 500 contracts\. You cannot place any more/,
  ],
  [
    'a position that is nearly full',
    'risk_limits_breached',
    { max_allowed_order_size: '25' },
    /reduce order size to 25 or below/,
  ],
  ['too many orders', 'max_orders_count_exceeded', { limit: 100 }, /for BTCUSD is 100\.$/],
])('explains %s', (_name, code, details, text) => {
  const message = getOrderRejectionMessage(tFunc, code, { ...ORDER, ...details });
  expect(message).toMatch(text);
});
