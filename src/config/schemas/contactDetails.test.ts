/*
 * Tables of cases for the checks of mobile numbers and e-mail addresses and for the clean-up of a
 * typed phone number.
 */
import { isEmailValid, isMobileNumberValid, mobileNumberIn } from './contactDetails';

it.each([
  ['9876543210', true],
  [' 9876543210 ', true],
  ['5876543210', false],
  ['98765432101', false],
  ['98765x3210', false],
  [9876543210, false],
])('mobile number %p', (value, valid) => {
  expect(isMobileNumberValid(value)).toBe(valid);
});

// A prefix goes only when exactly ten digits follow it: "918888812345" loses its 91, while
// "9188888123" has ten digits in all and stays whole.
it.each([
  ['9', '9'],
  ['98765-43210', '9876543210'],
  ['+91 98765 43210', '9876543210'],
  ['918888812345', '8888812345'],
  ['0091 98765 43210', '9876543210'],
  ['09876543210', '9876543210'],
  ['a number that begins with the country code', '9188888123', '9188888123'],
  ['one digit too many', '987654321055', '987654321055'],
  ["another country's, whose digits look like an Indian one", '+65 9876 5432', '+6598765432'],
  ["another country's in brackets", '(+65) 9876 5432', '+6598765432'],
])('takes a phone number as it is meant: %s', (...row) => {
  // Some rows open with a description, so the last two cells are the text and the expected number.
  const [text, number] = row.slice(-2);
  expect(mobileNumberIn(text ?? '')).toBe(number);
});

it.each([
  ['first.last+tag@mail.example.com', true],
  ['@example.com', false],
  ['someone', false],
  ['someone@example', false],
  [undefined, false],
])('e-mail address %p', (value, valid) => {
  expect(isEmailValid(value)).toBe(valid);
});
