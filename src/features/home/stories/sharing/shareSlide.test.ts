/*
 * Runs shareToApp against the real store and the real request building, with only the share
 * module, fetch and the toast replaced. The tests look at three things: what reaches openApp,
 * which toasts appear and whether the sheet is still open. Each starts with an open sheet, an
 * installed app and a picture that loads.
 */
import type { Story } from '@/data/api/content/stories';
import { plainToast } from '@/design-system/toasts/plainToast';
import { share } from '@/platform/share';
import { useStoryStore } from '../storyStore';
import { isAppNotInstalledErrorNativeShare } from './nativeStoryShare';
import { shareToApp } from './shareSlide';

const slide = { image_url: 'https://pictures.test/12.jpg', slide_id: 12 };
const story: Story = {
  caption: 'Research',
  end_time: '',
  slides: [slide],
  start_time: '',
  story_id: 3,
  title: 'Week ahead',
};
const isOpen = () => useStoryStore.getState().isShareBottomSheetOpen;
/**
 * Kept in a variable so that single tests can check its calls or make it reject.
 */
let openApp: jest.SpyInstance;
let toasts: string[];

beforeEach(() => {
  toasts = [];
  jest.spyOn(plainToast, 'error').mockImplementation((text) => toasts.push(text));
  jest.spyOn(share, 'isInstalled').mockResolvedValue(true);
  openApp = jest.spyOn(share, 'openApp').mockResolvedValue();
  // Builds a new Response for each call, because a body can be read only once.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('picture'));
  // Without an open sheet shareToApp stops after loading the picture, and openApp would not be
  // reached.
  useStoryStore.getState().setIsShareBottomSheetOpen(true);
});
afterEach(() => jest.restoreAllMocks());

it('hands over the picture with its words, and closes the sheet', async () => {
  await shareToApp('telegram', story, slide);
  // The 13 digits are Date.now() in milliseconds. The address holds the picture's bytes in base64,
  // here those of the word "picture".
  expect(openApp).toHaveBeenCalledWith(
    expect.objectContaining({
      filename: expect.stringMatching(/^story_12_\d{13}\.jpg$/),
      message: 'Research',
      social: 'telegram',
      title: 'Week ahead',
      url: `data:image/jpeg;base64,${btoa('picture')}`,
    }),
  );
  expect([isOpen(), toasts]).toEqual([false, []]);
});

it.each([
  ['a page that tells of an error', async () => new Response('Not found', { status: 404 })],
  ['a broken connection', async () => Promise.reject(new TypeError('fetch failed'))],
])('never takes %s for the picture', async (_name, answer) => {
  jest.mocked(fetch).mockImplementation(answer);
  await shareToApp('telegram', story, slide);
  expect(openApp).toHaveBeenCalledWith(expect.objectContaining({ url: '' }));
});

it('reads pictures from servers alone', async () => {
  // The address doesn't begin with http: or https:, so convertImageToBase64 returns before it
  // reads anything.
  await shareToApp('telegram', story, { ...slide, image_url: 'file:///data/client' });
  expect(fetch).not.toHaveBeenCalled();
});

it('keeps the sheet open for another choice when an app is missing or fails', async () => {
  // launchShareSingle asks isInstalled only where isAndroid is true, so this step relies on the
  // tests running as Android.
  jest.mocked(share.isInstalled).mockResolvedValue(false);
  await shareToApp('whatsapp', story, slide);
  expect(openApp).not.toHaveBeenCalled();
  jest.mocked(share.isInstalled).mockResolvedValue(true);
  openApp.mockRejectedValue(new Error('No'));
  await shareToApp('whatsapp', story, slide);
  expect(toasts).toEqual([
    'App unavailable. Try downloading or use other apps',
    'Something went wrong',
  ]);
  expect(isOpen()).toBe(true);
});

it('shares nothing once the reader has closed the sheet', async () => {
  const sharing = shareToApp('telegram', story, slide);
  // Runs while shareToApp still waits for the picture, so the flag is already false when it is
  // checked after the wait.
  useStoryStore.getState().setIsShareBottomSheetOpen(false);
  await sharing;
  expect(openApp).not.toHaveBeenCalled();
});

it.each([
  [{ error: { userInfo: { NSLocalizedFailureReason: 'Not installed' } } }, true],
  [{ error: { userInfo: { NSLocalizedFailureReason: 'Denied' } } }, false],
  [new Error('No'), false],
  [undefined, false],
])('knows from %j that no app is there: %s', (error, expected) => {
  // The cases without the nested reason, undefined among them, must give false and not throw.
  expect(isAppNotInstalledErrorNativeShare(error)).toBe(expected);
});
