/*
 * Runs useCodeCheck against a scripted server and a mocked face check, with the flow held in real
 * state as a screen would hold it. A test scripts the answer to VERIFY, submits, and then reads
 * the errors, the flow, the requests or the launches. Where a face check opens, endFaceCheck can
 * play its result. The query client is shared with the app code, so tests put profiles into it and
 * look whether they were marked stale.
 */
import { notifyManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import '@/config/texts/i18n';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { queryClient } from '@/data/api/cache/queryClient';
import {
  late,
  logIn,
  refusal,
  renderWithApi,
  scriptedServer,
} from '@/data/api/testing/scriptedServer';
import type { KycSdkResult } from '@/platform/kyc-sdk/contract';
import { HyperKycManager } from '@/shell/services/kyc-launcher/HyperKycManager';
import { FIRST_STEP, type Flow, type StepProps } from './flow';
import { OtpTypes, useCodeCheck } from './useCodeCheck';

const VERIFY = 'POST /v2/user/verify_attribute_update_otp';
/**
 * The same object is the first state and the hook's `flow`. showStatus compares the two by
 * identity, so an equal copy would keep the status from showing.
 */
const AT_CODES: StepProps<'otp'>['flow'] = {
  screen: 'otp',
  nextScreenData: { input: '9123456780', preMfaToken: 'first' },
};

// React Query otherwise notifies through a timer. Microtasks finish within an async `act` and are
// not held up by fake timers.
notifyManager.setScheduler(queueMicrotask);
const launch = jest.fn();
// Clearing the calls matters to endFaceCheck, which reads the first launch and would otherwise get
// one from an earlier test.
beforeEach(() => {
  launch.mockClear();
  HyperKycManager.instance = { launch };
  logIn();
});

function renderCodes() {
  const { result, unmount } = renderWithApi(() => {
    const [flow, setFlow] = useState<Flow>(AT_CODES);
    return { flow, setFlow, check: useCodeCheck({ field: 'phone', flow: AT_CODES, setFlow }) };
  });
  return {
    unmount,
    // Read anew each time, because a `check` kept from an earlier render would submit the codes of
    // that render.
    now: () => result.current,
    submit: () => act(async () => result.current.check.submit()),
    // Calls the result callback, the second argument of the launch. It needs a submit that has
    // opened the face check.
    endFaceCheck: (status: string) =>
      act(async () => launch.mock.calls[0][1]({ status } satisfies KycSdkResult)),
  };
}

it('shows each refusal under the code that it is about', async () => {
  const context = { max_attempts: 5, count: 1 };
  const server = scriptedServer({ [VERIFY]: refusal('invalid_otp', 400, context) });
  const codes = renderCodes();
  await codes.submit();
  expect(codes.now().check.errors).toEqual({ EMAIL: expect.stringMatching('4 attempts'), MFA: '' });

  // Only a query already in the cache can be marked stale, so the profile must be there before the
  // refusal.
  queryClient.setQueryData([CACHE_KEYS.PROFILE], { result: { is_mfa_enabled: false } });
  server.answer(VERIFY, refusal('invalid_mfa_code', 400, context));
  act(() => codes.now().check.enter(OtpTypes.MFA)('000000'));
  await codes.submit();
  expect(codes.now().check.errors).toEqual({ EMAIL: '', MFA: expect.stringMatching('4 attempts') });
  expect(server.requestsTo(VERIFY)[1]?.body).toMatchObject({
    mfa_code: '000000',
    otp: '',
    pre_2fa_token: 'first',
  });
  // It told of no authenticator, and so the screen had no field for its code.
  expect(queryClient.getQueryState([CACHE_KEYS.PROFILE])?.isInvalidated).toBe(true);
});

it('sends the codes of a double tap once, for they pass only once', async () => {
  const server = scriptedServer({ [VERIFY]: { result: { transaction_id: 'tx-1' } } });
  const codes = renderCodes();
  // Both calls come from one render, before `isPending` can show, so only the one-at-a-time guard
  // can stop the second.
  await act(async () => {
    codes.now().check.submit();
    codes.now().check.submit();
  });
  expect(server.requestsTo(VERIFY)).toHaveLength(1);
  expect(launch).toHaveBeenCalledTimes(1);
});

it.each([
  ['its answer is late', late(60_000, {}), 'No answer came. Please confirm it once more.'],
  ['the exchange knows it no more', refusal('invalid_pre_2fa_token'), 'Invalid token'],
])('goes back to the value, and so to a new token, when %s', async (_name, answer, notice) => {
  // Must come before the submit, so that the wait for the answer runs on the fake clock. Advancing
  // 5000 ms then ends it, well before the late answer.
  jest.useFakeTimers();
  scriptedServer({ [VERIFY]: answer });
  const codes = renderCodes();
  await codes.submit();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  // The old preMfaToken is gone from the flow, so it can't be sent again with the next codes.
  expect(codes.now().flow).toEqual({
    screen: 'input',
    nextScreenData: { input: '9123456780', notice },
  });
});

it('ends without a face check when the exchange has no selfie', async () => {
  scriptedServer({ [VERIFY]: refusal('s3_error') });
  const codes = renderCodes();
  await codes.submit();
  expect(launch).not.toHaveBeenCalled();
  expect(codes.now().flow.nextScreenData).toEqual({
    faceAuthResult: { status: 'bypass_hyperverge_flow', errorCode: 's3_error' },
  });
});

it('opens no face check for who has left while the codes were checked', async () => {
  scriptedServer({ [VERIFY]: { result: { transaction_id: 'tx-1' } } });
  const codes = renderCodes();
  // Not awaited yet: the screen has to go while the answer is still under way.
  const submitted = codes.submit();
  codes.unmount();
  await submitted;
  expect(launch).not.toHaveBeenCalled();
});

it('leaves who has gone back where they are, and still reads the changed profile', async () => {
  scriptedServer({ [VERIFY]: { result: { transaction_id: 'tx-1' } } });
  queryClient.setQueryData([CACHE_KEYS.USERS_PROFILE], { result: {} });
  const codes = renderCodes();
  await codes.submit();
  // showStatus now finds a flow other than the one it was made for, and must hand it back
  // untouched.
  act(() => codes.now().setFlow(FIRST_STEP));

  // Switched on after the submit but before the approval, which starts the timer for the stale
  // mark. The 10 seconds below must outlast PROFILE_UPDATE_TIME_THRESHOLD.
  jest.useFakeTimers();
  await codes.endFaceCheck('auto_approved');
  expect(codes.now().flow).toBe(FIRST_STEP);
  jest.advanceTimersByTime(10_000);
  jest.useRealTimers();
  expect(queryClient.getQueryState([CACHE_KEYS.USERS_PROFILE])?.isInvalidated).toBe(true);
});
