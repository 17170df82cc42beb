/*
 * Checks the log store without any network: how it limits its length, matches outcomes to requests
 * and strips secrets.
 */
import { requestStarted, useNetworkLogStore } from './networkLogStore';

it('keeps the latest requests with their outcome, and no secrets', () => {
  const request = (page: number) =>
    requestStarted(
      {
        method: 'post',
        address: `https://api.example/v2/login?page=${page}&token=s3cret`,
        headers: { authorization: 's3cret', Cookie: 's3cret', Accept: 'text/plain' },
        body: '{"email":"a@b.example","password":"s3cret"}',
      },
      2,
    );
  // With room for two, the third request pushes out the first.
  const [first, second] = [request(1), request(2), request(3)];
  second?.(200, '{"result":{"token":"s3cret"}}');
  // The first is no longer listed, so its end finds no entry with its id and changes nothing.
  first?.(500);

  const { requests } = useNetworkLogStore.getState();
  expect(requests.map(({ address, status }) => [address.match(/page=\d/)?.[0], status])).toEqual([
    ['page=2', 200],
    ['page=3', undefined],
  ]);
  expect(requests[0]).toMatchObject({ method: 'POST', headers: { Accept: 'text/plain' } });
  // Searches the whole log, so the address, headers, body and answer are all covered.
  expect(JSON.stringify(requests)).not.toContain('s3cret');
});
