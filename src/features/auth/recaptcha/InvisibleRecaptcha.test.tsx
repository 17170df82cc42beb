import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { networkState } from '@/platform/network-state';
import type { NetworkStatus } from '@/platform/network-state/contract';
import type { RecaptchaWidgetProps } from '@/platform/recaptcha/contract';
import { InvisibleRecaptcha, type RecaptchaHandle } from './InvisibleRecaptcha';

let mockWidget: RecaptchaWidgetProps;
jest.mock('@/platform/recaptcha', () => ({
  RecaptchaWidget: (props: RecaptchaWidgetProps) => {
    mockWidget = props;
    return null;
  },
}));

let setConnected: (isConnected: boolean) => void;

function mount({ isConnected = true } = {}) {
  jest.spyOn(networkState, 'subscribe').mockImplementation((onReport) => {
    setConnected = (connected) => onReport({ isConnected: connected } as NetworkStatus);
    setConnected(isConnected);
    return () => {};
  });
  const ref = createRef<RecaptchaHandle>();
  render(
    <InvisibleRecaptcha ref={ref} baseUrl="https://app.test" siteKey="key" size="invisible" />,
  );
  if (!ref.current) throw new Error('There is no handle');
  return ref.current;
}

it.each([
  ['the puzzle is put away', () => mockWidget.onClose(), { status: 'empty' }],
  ['the check takes too long', () => mockWidget.onExpire(), { status: 'expired' }],
  ['the check fails', () => mockWidget.onError('why'), { status: 'error', error: 'why' }],
  ['the connection breaks', () => setConnected(false), { status: 'network-error' }],
])('gives no token when %s', async (_name, happens, failure) => {
  const token = mount().getToken();
  happens();
  mockWidget.onVerify('late');
  await expect(token).rejects.toEqual({ type: 'recaptcha-error', ...failure });
});

it('gives no token without a connection', async () => {
  await expect(mount({ isConnected: false }).getToken()).rejects.toMatchObject({
    status: 'network-error',
  });
});

it('answers the latest of two calls, and keeps its token when the check closes', async () => {
  const handle = mount();
  const settled = jest.fn();
  handle.getToken().then(settled, settled);
  const second = handle.getToken();
  mockWidget.onVerify('token');
  mockWidget.onClose();
  mockWidget.onExpire();
  await expect(second).resolves.toBe('token');
  expect(settled).not.toHaveBeenCalled();
});
