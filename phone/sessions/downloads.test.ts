/*
 * Plays a page that asks for a download on API level 28, first with the storage permission refused
 * and then with it granted.
 */
import assert from 'node:assert';
import { session } from '../session';

session(
  'Android 9 saves a file of the page once the user allows it',
  { apiLevel: 28 },
  async (phone) => {
    // Imitates the message that the web page would post, with the content and the file name in its
    // payload.
    const save = () =>
      phone.event('main-web-view', 'topMessage', {
        url: `${phone.exchange.origin}/app`,
        data: JSON.stringify({
          messageType: 'BLOB_DOWNLOAD_REQUEST',
          payload: { data: 'symbol,size', filename: 'trades.csv' },
        }),
      });
    const has = (what: string) => phone.lines.some((line) => line.includes(what));
    await phone.see('BTCUSD');
    await phone.press('tabTrade');

    // Both answers must be in place before `save`, which sets off the questions.
    phone.answer('PermissionsAndroid.checkPermission', false);
    phone.answer('PermissionsAndroid.requestPermission', 'denied');
    await save();
    assert.match(await phone.called('DialogManagerAndroid.showAlert'), /Permission Required/);
    // After a refusal the log may show neither a granted permission nor a written file.
    assert.ok(!has('isPermissionGranted=true') && !has('ReactNativeBlobUtil.writeFile('));

    phone.answer('PermissionsAndroid.requestPermission', 'granted');
    await save();
    await phone.see('File downloaded. Please check your downloads folder.');
    // Digits are put between name and extension, as in `trades_123.csv`.
    assert.match(
      await phone.called('ReactNativeBlobUtil.writeFile'),
      /"\/sdcard\/Download\/trades_\d+\.csv"/,
    );
    assert.ok(has('isPermissionGranted=true'));
  },
);
