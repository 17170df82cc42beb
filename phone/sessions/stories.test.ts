/*
 * Plays one visit to the stories: two slides load, the second is shared to Telegram, and a
 * downward swipe closes the viewer.
 */
import assert from 'node:assert';
import { logIn, session } from '../session';

session('stories are stepped through, shared and swiped away', {}, async (phone) => {
  await logIn(phone);
  await phone.press('research');
  await phone.event('slide-111', 'topLoad');
  await phone.press('next-slide');
  await phone.event('slide-112', 'topLoad');

  phone.answer('RNShare.isPackageInstalled', true);
  phone.answer('RNShare.shareSingle', { success: true });
  await phone.press('share-story-viewer/iconButton');
  await phone.press('share-to-telegram');
  // The name holds 112, not 111, so what is shared is the slide stepped to.
  assert.match(await phone.called('RNShare.shareSingle'), /"filename":"story_112_\d+"/);
  await phone.gone('Share via');

  // The newest pan handler is the viewer's; its number is read from the noted call that made it.
  const made = phone.lines.filter((line) => line.includes('"PanGestureHandler"')).at(-1);
  const handlerTag = Number(/"PanGestureHandler",(\d+)/.exec(made ?? '')?.[1]);
  const swipe = (details: object) =>
    phone.event('story-viewer', 'topGestureHandlerStateChange', {
      handlerTag,
      translationX: 0,
      velocityX: 0,
      velocityY: 0,
      ...details,
    });
  await swipe({ oldState: 2, state: 4, translationY: 20 });
  // It starts from the state in which the first event ended, so both make one gesture.
  await swipe({ oldState: 4, state: 5, translationY: 300 });
  await phone.gone('story-viewer');
  await phone.see('home-screen');
});
