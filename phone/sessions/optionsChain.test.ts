/*
 * Checks that choosing a put in the options chain leads to that contract in the web application.
 */
import assert from 'node:assert';
import { session } from '../session';

session('an options chain opens a contract in the web application', {}, async (phone) => {
  await phone.see('BTCUSD');
  await phone.press('Markets');
  await phone.press('MarketsOptionsTab-tab-label');
  await phone.see('call-trades-nav');
  await phone.press('table-type-all');
  await phone.press('put-option-navigate');
  await phone.gone('chain-rows');
  // The page is steered by an injected script, so the contract's path is searched there.
  assert(phone.lines.some((line) => /injectJavaScript.*\/options\/trade\/BTC\/P-BTC-/.test(line)));
});
