import { absolute_base } from '@/config/web-app/links';
import { buildRedirectUrl } from './buildRedirectUrl';

const target = (redirect_url: string, is_redirect_relative: boolean, code = 'ASHA10X') =>
  buildRedirectUrl(
    {
      id: 1,
      image_url: 'a.jpg',
      redirect_url,
      meta_data: {
        platforms: ['android'],
        show_when: 'both',
        is_redirect_relative,
        rl_query_parameter: ['code'],
      },
    },
    code,
  );

it.each<[string, string | undefined, string | undefined]>([
  [
    'a page of the exchange with the code',
    target('/referral?code=&from=home', true),
    `${absolute_base}/referral?code=ASHA10X&from=home`,
  ],
  ['no code', target('/referral?code=', true, ''), `${absolute_base}/referral?code=`],
  [
    'a code with signs of its own meaning',
    target('https://a.test/?code=', false, "$&x='1'"),
    "https://a.test/?code=%24%26x%3D'1'",
  ],
  ['a path that names another host', target('//evil.example/app', true), undefined],
  [
    'an ending of another host',
    target('.evil.example/app', true),
    `${absolute_base}/.evil.example/app`,
  ],
  ['an address of another kind', target('javascript:alert(1)', true), undefined],
])('leads to %s', (_name, address, expected) => {
  expect(address).toBe(expected);
});
