/*
 * Checks how `readDeepLink` sorts links: into the client, with or without a page, into the
 * browser, or nowhere.
 */
import { absolute_base } from '@/config/web-app/links';
import { readDeepLink } from './deepLinks';

/**
 * The escapes in the query reveal a second decoding: `50%25%26more` would become `50%&more`, and
 * the note would end at the `&`.
 */
const page = `${absolute_base}/app/account/deposit?note=50%25%26more&back=/app/home`;
/**
 * Encodes the whole address, because a bare `/`, `?` or `#` would end the part that the link
 * pattern captures.
 */
const linkTo = (address: string) => `vedadavedizizuzoze://webview/${encodeURIComponent(address)}`;

// In the row with `@`, the URL parser takes our name for user information, so the host is
// `evil.test`.
it.each<[string, string, ReturnType<typeof readDeepLink>]>([
  ['a page of the web application', linkTo(page), { opens: 'client', appUrl: page }],
  [
    'a link with an empty host',
    linkTo(page).replace('://', ':///'),
    { opens: 'client', appUrl: page },
  ],
  ['no page', 'vedadavedizizuzoze://webview', { opens: 'client' }],
  ['no page behind a slash', 'vedadavedizizuzoze://webview/', { opens: 'client' }],
  ['broken encoding', 'vedadavedizizuzoze://webview/https%3A%2F%2F%E0%A4%A', { opens: 'client' }],
  ['a script', linkTo('javascript:alert(1)'), { opens: 'client' }],
  [
    'a stranger whose name begins like ours',
    linkTo(`${absolute_base}.evil.test/app/login`),
    { opens: 'browser', address: `${absolute_base}.evil.test/app/login` },
  ],
  [
    'a stranger behind our name',
    linkTo(`${absolute_base}@evil.test/app/login`),
    { opens: 'browser', address: expect.stringContaining('@evil.test/') },
  ],
  ['our name without encryption', linkTo(page.replace('https:', 'http:')), { opens: 'client' }],
  ['another place of the client', 'vedadavedizizuzoze://account', undefined],
  ['another scheme', linkTo(page).replace('vedad', 'other'), undefined],
])('reads a link to %s', (_name, link, expected) => {
  expect(readDeepLink(link)).toEqual(expected);
});
