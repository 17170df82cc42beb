/*
 * Plays a correction through to its end with a small parent that holds the address and the
 * corrected flag, as `EmailField` expects of its form.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import '@/config/texts/i18n';
import { EmailField } from './EmailField';

function Form() {
  const [email, setEmail] = useState('');
  const [isCorrected, setIsCorrected] = useState(false);
  return (
    <EmailField
      email={email}
      onChange={setEmail}
      error=""
      onError={() => undefined}
      isCorrected={isCorrected}
      setIsCorrected={setIsCorrected}
      page="Login"
    />
  );
}

it('corrects an address once: taken back, it stays as it was typed', () => {
  render(<Form />);
  // Looked up anew each time, so the assertions read the value after the latest render.
  const field = () => screen.getByTestId('user-email');
  fireEvent.changeText(field(), 'asha@gmial.com');
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('asha@gmail.com');

  fireEvent.press(screen.getByTestId('did-you-mean'));
  // This second blur is the point of the test: the same typo must now pass uncorrected.
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('asha@gmial.com');
});
