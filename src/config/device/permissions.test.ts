/*
 * Checks the pair of granted flag and status that the permission helper returns, with the
 * platform's check and request replaced by spies so that no dialog is needed.
 */
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/contract';
import { checkAndRequestPermission } from './permissions';

const CAMERA = 'android.permission.CAMERA';

/**
 * Without an `answer` the request rejects, which the helper must turn into 'unavailable' instead
 * of throwing.
 */
function device({ before, answer }: { before: PermissionStatus; answer?: PermissionStatus }) {
  jest.spyOn(permissions, 'check').mockResolvedValue(before);
  // Clearing drops calls recorded by an earlier case, so call assertions count only the current
  // one.
  const request = jest.spyOn(permissions, 'request').mockClear();
  if (answer) request.mockResolvedValue(answer);
  else request.mockRejectedValue(new Error('no dialog'));
  return request;
}

it('does not ask for what is granted', async () => {
  const request = device({ before: 'granted' });
  expect(await checkAndRequestPermission(CAMERA)).toEqual([true, 'granted']);
  expect(request).not.toHaveBeenCalled();
});

it.each([
  ['the user agrees', 'granted', [true, 'granted']],
  ['the user refuses for good', 'blocked', [false, 'blocked']],
  ['the request fails', undefined, [false, 'unavailable']],
] as const)('answers when %s', async (_name, answer, expected) => {
  device({ before: 'denied', answer });
  expect(await checkAndRequestPermission(CAMERA)).toEqual(expected);
});
