import { isEmailValid, isMobileNumberValid } from './contactDetails';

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

it.each([
  ['first.last+tag@mail.example.com', true],
  ['@example.com', false],
  ['someone', false],
  ['someone@example', false],
  [undefined, false],
])('e-mail address %p', (value, valid) => {
  expect(isEmailValid(value)).toBe(valid);
});
