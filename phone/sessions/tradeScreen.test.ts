/*
 * Opens the native trade screen directly, logs in from there and checks a market order against the
 * exchange's own books.
 */
import assert from 'node:assert';
import { accountOf } from '../../sandbox/world/interventions';
import { enterLogin, session } from '../session';

const BTCUSD = 27;

session(
  'an order on the native trade screen is filled',
  { askedScreen: 'trade=' },
  async (phone) => {
    // Without a position the size counts as 0, so the check works from any start: 0.003 typed adds
    // 3 contracts.
    const position = () => accountOf(phone.exchange.world).positions.get(BTCUSD)?.size ?? 0;
    const held = position();
    await phone.press('Login to Trade');
    await enterLogin(phone);

    await phone.see('leverage-selector');
    await phone.type('qty-input', '0.003');
    await phone.see('~3 Cont');
    await phone.press('place-order/button');
    await phone.press('confirm-order/button');
    await phone.see('Buy 3 contract of BTCUSD at market');
    assert.equal(position(), held + 3);
  },
);
