import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { queryClient } from '../cache/queryClient';
import { failureKindOf, NotDoneError } from '../http/failureKind';
import { useUserStore } from '../session/userStore';
import { late, logIn, noConnection, refusal, scriptedServer } from '../testing/scriptedServer';
import { sendWrite } from '../testing/sendWrite';
import { useReKycFaceAuthEnroll, useSourceIncomeMutation } from './kycWrites';
import { useUserPreferencesMutation, useUserProfileMutation } from './profileWrites';
import { useSaveSearchMutation } from './useSaveSearchMutation';

it('shows changed preferences from the answer, before the server is asked again', async () => {
  const profile = { result: { id: 4711, preferences: { favorites: [27, 212] } } };
  scriptedServer({ 'POST /v2/profile/update_preferences': profile });
  await sendWrite(useUserPreferencesMutation, { preferences: { favorites: [27, 212] } });

  expect(queryClient.getQueryData([CACHE_KEYS.PROFILE])).toEqual(profile);
  expect(queryClient.getQueryState([CACHE_KEYS.PROFILE])?.isInvalidated).toBe(true);
});

it('looks for a star whose removal got no answer, and once more, because it may still take effect', async () => {
  const profileWith = (...favorites: number[]) => ({ result: { preferences: { favorites } } });
  const server = scriptedServer({
    'POST /v2/profile/update_preferences': noConnection(),
    'GET /v2/profile': profileWith(),
  });
  const removed = { preferences: { favorites: [] } };
  await expect(sendWrite(useUserPreferencesMutation, removed)).resolves.toEqual(profileWith());

  jest.useFakeTimers();
  server.answer('GET /v2/profile', profileWith(27));
  const outcome = sendWrite(useUserPreferencesMutation, removed).catch((failure) => failure);
  await jest.advanceTimersByTimeAsync(2000);
  expect(await outcome).toBeInstanceOf(NotDoneError);

  const profile = [CACHE_KEYS.PROFILE];
  queryClient.setQueryData(profile, profileWith(27));
  expect(queryClient.getQueryState(profile)?.isInvalidated).toBe(false);
  jest.advanceTimersByTime(5000);
  expect(queryClient.getQueryState(profile)?.isInvalidated).toBe(true);
  jest.useRealTimers();
});

it('takes a declaration for saved when its answer was lost, but the profile calls for none any more', async () => {
  const profileWith = (tracking_info: object) => ({ result: { id: 4711, tracking_info } });
  const server = scriptedServer({
    'POST /v2/user/account_mandate': noConnection(),
    'GET /v2/profile': profileWith({ account_mandate_required: false }),
  });
  logIn({ tracking_info: { account_mandate_required: true } });
  const source = { account_type: 'self', income_source: 'savings' } as const;
  await expect(sendWrite(useSourceIncomeMutation, source)).resolves.toEqual({ success: true });
  expect(useUserStore.getState().user.tracking_info).toMatchObject({
    account_mandate_required: false,
  });

  jest.useFakeTimers();
  const failureWhileProfileTells = async (tracking_info: object) => {
    server.answer('GET /v2/profile', profileWith(tracking_info));
    const outcome = sendWrite(useSourceIncomeMutation, source).catch((failure) => failure);
    await jest.advanceTimersByTimeAsync(2000);
    return failureKindOf(await outcome);
  };
  expect(await failureWhileProfileTells({ account_mandate_required: true })).toBe('turned away');
  expect(await failureWhileProfileTells({})).toBe('unknown');
  jest.useRealTimers();
});

it('counts a new username as refused when the answer holds no profile', async () => {
  scriptedServer({ 'POST /v2/profile/update': {} });
  const profile = { result: { id: 4711, nick_name: 'asha_v' } };
  queryClient.setQueryData([CACHE_KEYS.PROFILE], profile);
  await expect(sendWrite(useUserProfileMutation, { nick_name: 'asha' })).rejects.toThrow();
  expect(queryClient.getQueryData([CACHE_KEYS.PROFILE])).toEqual(profile);
});

it('reads both records of the profile again after a new username', async () => {
  scriptedServer({ 'POST /v2/profile/update': { result: { id: 4711, nick_name: 'asha' } } });
  const second = [CACHE_KEYS.USERS_PROFILE];
  queryClient.setQueryData(second, { result: { nick_name: 'asha_v' } });
  await sendWrite(useUserProfileMutation, { nick_name: 'asha' });
  expect(queryClient.getQueryState(second)?.isInvalidated).toBe(true);
});

it('reads the recent searches again even when a search could not be saved', async () => {
  scriptedServer({ 'POST /v2/save_last_product_search': refusal('busy') });
  const recent = [CACHE_KEYS.RECENT_SEARCH];
  queryClient.setQueryData(recent, { result: ['ETHUSD'] });
  await expect(sendWrite(useSaveSearchMutation, 'BTCUSD')).rejects.toMatchObject({ status: 400 });
  expect(queryClient.getQueryState(recent)?.isInvalidated).toBe(true);
});

it('waits for the face enrolment longer than for anything else', async () => {
  jest.useFakeTimers();
  const faceCheck = { uid: 'u-4711', transaction_id: 'tx-301', faceAuth_workflow_id: 'wf-selfie' };
  scriptedServer({ 'POST /v2/rekyc/face_auth/enroll': late(9900, { result: faceCheck }) });
  const answer = sendWrite(useReKycFaceAuthEnroll, {
    income: '1-5 lakhs',
    occupation: 'Student',
    pep_flag: false,
  });
  await jest.advanceTimersByTimeAsync(9900);
  await expect(answer).resolves.toEqual(faceCheck);
  jest.useRealTimers();
});
