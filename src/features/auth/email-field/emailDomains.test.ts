import { checkEmailForValidDomains, getSuggestedEmailDomain } from './emailDomains';

it.each([
  ['an address without a domain', 'asha@', 'gmail.com'],
  ['a half-typed domain', 'asha@gm', 'ail.com'],
  ['the first of two that begin so', 'asha@zoho.', 'in'],
  ['a whole domain', 'asha@gmail.com', ''],
  ['an unknown domain', 'asha@firm', ''],
  ['no address yet', 'asha', ''],
])('completes %s', (_name, typed, completion) => {
  expect(getSuggestedEmailDomain(typed)).toBe(completion);
});

it.each([
  ['a missing letter', 'Asha@gmal.com', 'asha@gmail.com'],
  ['a mistyped ending', 'asha@gmail.con', 'asha@gmail.com'],
  ['a mistyped name under an ending of its own', 'asha@yaho.co.uk', 'asha@yahoo.co.uk'],
  ['a known domain', 'asha@rediffmail.com', undefined],
  ['a known name under another ending', 'asha@yahoo.co.uk', undefined],
  ['the domain of a firm', 'asha@example.com', undefined],
  ['a generic mail domain, which is another one mistyped', 'asha@mali.com', 'asha@gmail.com'],
  ['no address', 'asha', undefined],
  ['nothing', '', undefined],
])('corrects %s', (_name, typed, corrected) => {
  expect(checkEmailForValidDomains(typed)).toBe(corrected);
});
