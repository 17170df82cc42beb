/*
 * Takes the one shared service through its states in a single test: refused, hanging, failed,
 * initialised, submitting. The order matters, since the service keeps its status from step to
 * step.
 */
import { deviceRisk } from '@/platform/device-risk';
import { vendorCalls } from '@/platform/vendor-recorder';
import { BureauSdkService } from './BureauSdkService';

const config = { credentialId: 'credential', env: 0 };
const submission = { userId: '4711', flow: 'login' } as const;
const told = () => vendorCalls.map(({ call }) => call);

it('submits once it has been initialised, and blocks nobody when the SDK hangs', async () => {
  jest.useFakeTimers();
  await expect(BureauSdkService.submit(submission)).rejects.toThrow(
    'Bureau SDK is not initialized',
  );

  // Hangs once only, so the later `initialize` gets a real answer and shows that ERROR can be left
  // again.
  jest.spyOn(deviceRisk, 'start').mockReturnValueOnce(new Promise(() => {}));
  // Attached before the clock moves, so that the rejection finds a handler.
  const hanging = expect(BureauSdkService.initialize(config)).rejects.toThrow();
  expect(BureauSdkService.getStatus()).toBe('INITIALIZING');
  await jest.advanceTimersByTimeAsync(5000);
  await hanging;
  expect(BureauSdkService.getStatus()).toBe('ERROR');

  await BureauSdkService.initialize(config);
  await BureauSdkService.initialize({ credentialId: 'other', env: 1 });
  expect(BureauSdkService.getConfig()).toEqual(config);
  // The second configuration was ignored, hence a single start.
  expect(told()).toEqual(['start', 'addAppInsights']);

  vendorCalls.length = 0;
  // An empty user is turned down before the SDK is touched, and gives the empty answer instead of
  // an error.
  expect(await BureauSdkService.submit({ ...submission, userId: '' })).toEqual({
    eventId: '',
    message: '',
  });
  expect(told()).toEqual([]);
  await BureauSdkService.submit(submission);
  expect(told()).toEqual(['setUserId', 'setFlow', 'submit']);
});
