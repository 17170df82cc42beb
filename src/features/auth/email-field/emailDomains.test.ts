/*
 * Pins down which domains are completed, which are corrected and, above all, which must be left as
 * they are. Each table row is a case of its own, and its first entry finishes the test's name.
 */
import { checkEmailForValidDomains, getSuggestedEmailDomain } from './emailDomains';

it.each([
  ['an address without a domain', 'asha@', 'gmail.com'],
  ['a half-typed domain', 'asha@gm', 'ail.com'],
  ['the first of two that begin so', 'asha@zoho.', 'in'],
  ['a whole domain', 'asha@gmail.com', ''],
  ['an unknown domain', 'asha@firm', ''],
  ['no address yet', 'asha', ''],
])('completes %s', (_name, typed, completion) => {
  // A whole domain gives an empty completion because nothing is left of it after the typed part.
  expect(getSuggestedEmailDomain(typed)).toBe(completion);
});

it.each([
  ['a missing letter', 'gmal.com', 'gmail.com'],
  ['an extra letter', 'hotmaill.com', 'hotmail.com'],
  ['a doubled letter', 'rediffmmail.com', 'rediffmail.com'],
  ['a wrong letter', 'outlook.con', 'outlook.com'],
  ['a wrong first letter', 'uahoo.com', 'yahoo.com'],
  ['two neighbours swapped', 'gmial.com', 'gmail.com'],
  ['a slip in a longer ending', 'yahoo.co.im', 'yahoo.co.in'],
])('corrects %s', (_name, domain, meant) => {
  // The capital in "Asha" also checks that the result comes back in lower case.
  expect(checkEmailForValidDomains(`Asha@${domain}`)).toBe(`asha@${meant}`);
});

// Guards against corrections that are too eager: "mail.com" is one letter short of "gmail.com",
// yet is a service of its own. Extend these rows when adding a known domain.
it.each([
  ['known services', 'gmail.com yahoo.co.in proton.me msn.com zoho.in'],
  ['their neighbours', 'mail.com ymail.com email.com cloud.com amail.com me.com mac.com gmx.com'],
  ['their countries', 'yahoo.co.id yahoo.co.il yahoo.co.uk yahoo.in live.in outlook.in proton.de'],
  ['services with short names', 'love.com nsn.com soho.com zoho.eu aon.com olive.com'],
  ['universities', 'iitb.ac.in iitd.ac.in du.ac.in bits-pilani.ac.in mit.edu ox.ac.uk'],
  ['firms', 'firm.io tcs.com infosys.com hcl.in ola.in example.com yahoo-inc.com'],
  ['two slips', 'gmil.con gml.com'],
  ['half an address', 'gmal'],
])('leaves %s alone', (_name, domains) => {
  for (const domain of domains.split(' ')) {
    // The domain is part of both sides, so a failure in the loop names the one that caused it.
    expect([domain, checkEmailForValidDomains(`asha@${domain}`)]).toEqual([domain, undefined]);
  }
});
