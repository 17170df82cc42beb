/*
 * Feeds whole input texts to the code field and checks what reaches `setValue`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { OTPInputFields } from './OTPInputFields';

// With '98' typed, '98123456' leaves '123456' after the prefix: six digits, so they stand alone.
// '123' after '12' leaves only '3', so all digits are kept.
it.each([
  ['a digit', '12', '123', '123'],
  ['a code that the keyboard adds from a message', '98', '98123456', '123456'],
  ['a new code that is pasted behind a refused one', '111111', '111111123456', '123456'],
  ['a code with a blank in a text', '', 'Your code: 123 456\n', '123456'],
])('takes %s', (_name, typed, text, code) => {
  const setValue = jest.fn();
  render(<OTPInputFields cellCount={6} error={false} setValue={setValue} value={typed} />);
  fireEvent.changeText(screen.getByTestId('verification-field'), text);
  expect(setValue).toHaveBeenCalledWith(code);
});
