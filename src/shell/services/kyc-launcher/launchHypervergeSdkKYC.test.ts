/*
 * Checks that a launch of the KYC workflow answers its caller, and which failures go to crash
 * reporting. Each test puts its own SDK into the shared HyperKycManager before launching. The
 * helper then returns the answers and the reports side by side, since the two may differ on
 * purpose.
 */
import type { KycSdkResult, KycWorkflow } from '@/platform/kyc-sdk/contract';
import { vendorCalls } from '@/platform/vendor-recorder';
import { HyperKycManager, initializeHyperKycManager } from './HyperKycManager';
import { launchHypervergeSdkKYC } from './launchHypervergeSdkKYC';

function launch() {
  vendorCalls.length = 0;
  const resultHandler = jest.fn();
  launchHypervergeSdkKYC({
    workflowId: 'selfie',
    transactionId: 7,
    customInputs: { uid: 4711 },
    resultHandler,
  });
  const reports = vendorCalls.map(({ args }) => args);
  return { results: resultHandler.mock.calls, reports };
}

/**
 * Calls back before its launch returns, so the tests can read the answer without waiting.
 */
const answering = (result: KycSdkResult) => ({
  launch: (_workflow: KycWorkflow, onResult: (result: KycSdkResult) => void) => onResult(result),
});

it.each([
  ['no SDK', undefined, 'Launch called before sdk initialization'],
  ['an SDK that cannot launch', {}, 'Launch function not present in instance'],
])('answers at once with %s', (_name, instance, errorMessage) => {
  HyperKycManager.instance = instance;
  const { results, reports } = launch();
  expect(results).toEqual([[{ status: 'error', errorMessage }]]);
  expect(reports).toMatchObject([[{ message: errorMessage }, {}]]);
});

it('passes texts to the SDK, which stays the one of the start', () => {
  const sdk = { launch: jest.fn() };
  HyperKycManager.instance = sdk;
  // Must not replace the SDK set above, because an instance that is already there is kept.
  initializeHyperKycManager();
  launch();
  expect(sdk.launch.mock.calls[0][0]).toMatchObject({
    transactionId: '7',
    inputs: { uid: '4711' },
  });
});

// Only code 500 is reported: an approval is no error, and 106 is on the list of the user's own
// doings.
it.each([
  ['an approval', { status: 'auto_approved' }, []],
  ['a user who leaves', { status: 'error', errorCode: 106 }, []],
  [
    'a failure, without what the user showed',
    { status: 'error', errorCode: 500, details: { name: 'Asha' } },
    [
      [
        { message: 'No message recieved from SDK' },
        {
          tags: { message: 'No message recieved from SDK', errorCode: '500' },
          extra: { result: { status: 'error', errorCode: 500 } },
        },
      ],
    ],
  ],
])('hands over %s', (_name, result, expectedReports) => {
  HyperKycManager.instance = answering(result);
  const { results, reports } = launch();
  expect(results).toEqual([[result]]);
  // An empty list matches only an empty list, so the first two cases also prove that nothing was
  // reported.
  expect(reports).toMatchObject(expectedReports);
  // The handler gets the name with the full result; the report must not.
  expect(JSON.stringify(reports)).not.toContain('Asha');
});
