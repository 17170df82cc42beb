import { act, renderHook } from '@testing-library/react-native';

import { ReadyState, useWebSocket, type WebSocketOptions } from './useWebSocket';

/** A socket whose server the test plays. Like a real one it reports its end later. */
class FakeSocket {
  static all: FakeSocket[] = [];
  readyState: number = ReadyState.CONNECTING;
  sent: string[] = [];
  onopen?: (event: object) => void;
  onmessage?: (event: object) => void;
  onerror?: (event: object) => void;
  onclose?: (event: object) => void;

  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  send(data: string) {
    this.sent.push(data);
  }
  close() {
    if (this.readyState !== ReadyState.CLOSED) this.readyState = ReadyState.CLOSING;
  }

  accept() {
    this.readyState = ReadyState.OPEN;
    this.onopen?.({});
  }
  fail() {
    this.readyState = ReadyState.CLOSED;
    this.onerror?.({});
    this.onclose?.({});
  }
}

const realSocket = globalThis.WebSocket;

beforeEach(() => {
  jest.useFakeTimers();
  FakeSocket.all = [];
  globalThis.WebSocket = FakeSocket as unknown as typeof WebSocket;
});
afterEach(() => {
  jest.useRealTimers();
  globalThis.WebSocket = realSocket;
});

function newest() {
  const socket = FakeSocket.all.at(-1);
  if (!socket) throw new Error('No socket was opened');
  return socket;
}

const setUp = (options?: WebSocketOptions) =>
  renderHook(({ url }: { url: string }) => useWebSocket(url, options), {
    initialProps: { url: 'wss://one.example' },
  });

const dropAndWait = (times: number) => {
  for (let time = 0; time < times; time++) {
    act(() => newest().fail());
    act(() => jest.advanceTimersByTime(3000));
  }
};

it('tries again three times after a lost connection, counted from the last success', () => {
  const { result } = setUp();
  dropAndWait(3);
  act(() => newest().accept());
  expect(result.current.connectionStatus).toBe(ReadyState.OPEN);
  expect(FakeSocket.all).toHaveLength(4);

  dropAndWait(6);
  expect(FakeSocket.all).toHaveLength(7);
  expect(result.current.connectionStatus).toBe(ReadyState.CLOSED);
});

it('sends only over an open connection', () => {
  const { result } = setUp();
  expect(() => result.current.sendMessage('early')).toThrow('WebSocket disconnected');
  act(() => newest().accept());
  result.current.sendMessage('hello');
  act(() => result.current.disconnect());
  expect(() => result.current.sendMessage('late')).toThrow('WebSocket disconnected');
  expect(newest().sent).toEqual(['hello']);
});

it('stays closed after a disconnect', () => {
  const { result } = setUp();
  act(() => newest().accept());
  act(() => result.current.disconnect());
  dropAndWait(1);
  expect(FakeSocket.all).toHaveLength(1);
});

it('does not let the end of a replaced socket touch its successor', () => {
  const onClose = jest.fn();
  const { result, rerender } = setUp({ onClose });
  const first = newest();
  act(() => first.accept());
  rerender({ url: 'wss://two.example' });
  const second = newest();
  expect(second.url).toBe('wss://two.example');
  act(() => second.accept());

  act(() => first.fail());
  act(() => jest.runAllTimers());
  expect(onClose).not.toHaveBeenCalled();
  expect(second.readyState).toBe(ReadyState.OPEN);
  expect(result.current.connectionStatus).toBe(ReadyState.OPEN);
  expect(FakeSocket.all).toHaveLength(2);
});

it('closes with its component and ignores what comes later', () => {
  const onMessage = jest.fn();
  const { unmount } = setUp({ onMessage });
  const socket = newest();
  act(() => socket.accept());
  unmount();
  expect(socket.readyState).toBe(ReadyState.CLOSING);
  socket.onmessage?.({ data: 'late' });
  socket.fail();
  expect(onMessage).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});
