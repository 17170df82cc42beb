import assert from 'node:assert';
import test from 'node:test';
import { startSandbox } from '../../sandbox/startSandbox';
import { emptyDisk } from '../host';
import { logIn, onPhone } from '../session';

test('a trader logs in, is still logged in after a restart, and logs out', async (t) => {
  const exchange = await startSandbox({ port: 0, outsidePort: 0, clientDir: '', seed: 1 });
  t.after(() => exchange.close());
  const disk = emptyDisk();

  await onPhone({ disk, exchange }, async (phone) => {
    await phone.see('BTCUSD');
    await logIn(phone);
  });

  await onPhone({ disk, exchange }, async (phone) => {
    await phone.see('account-equity-card');
    await phone.press('my-account/iconButton');
    await phone.press('logout');
    await phone.see('log-in/button');
  });

  await onPhone({ disk, exchange }, async (phone) => {
    await phone.see('log-in/button');
    assert.equal(JSON.stringify(disk.plain).includes('demo@example.com'), false);
  });
});
