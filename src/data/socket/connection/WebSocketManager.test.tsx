/*
 * Drives the socket layer from the outside, through sendMessage, ws and the useVantuWebSocket
 * hook, against a scripted server, device and clock. Apart from the table of frames, each test
 * first awaits startScriptedSocket, which leaves the main socket with one attempt made, so a
 * second attempt means that the socket was opened again. Results are read from the frames the
 * server took, its attempts and open connections, the callbacks, and the connection store.
 */
import { renderHook } from '@testing-library/react-native';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { startScriptedSocket } from '../testing/scriptedSocket';
import type { ChannelSubscriberConfig } from './channelSubscribers';
import { useSocketConnectionStore } from './connectionStore';
import { type SocketFrame, socketPayloadGenerator } from './socketFrames';
import { useVantuWebSocket } from './useVantuWebSocket';
import { sendMessage, WebSocketManager, ws } from './WebSocketManager';

const MAIN_URL = SOCKET_URLS[ENV];
const SECOND_URL = 'wss://second.test';

const subscription = (...symbols: string[]): SocketFrame =>
  socketPayloadGenerator({ type: 'subscribe', name: 'mark_price', symbols });
/**
 * Keeps the payload and changes the type alone, so the frame releases exactly the symbols that the
 * given one asked for.
 */
const endOf = (frame: SocketFrame): SocketFrame => ({ ...frame, type: 'unsubscribe' });

const mainStatus = () => useSocketConnectionStore.getState().connectionStatuses[MAIN_URL];

/**
 * Mounts the hook with one configuration. A rerender has to pass a whole configuration, because
 * the defaults here fill in the first one only.
 */
function subscriber(config: Partial<ChannelSubscriberConfig>) {
  const current = { enabled: true, onMessage: jest.fn(), ...config };
  return renderHook(
    (channelConfigs: ChannelSubscriberConfig) => useVantuWebSocket({ channelConfigs }),
    {
      initialProps: current,
    },
  );
}

describe('frames', () => {
  // A row holds a title, the parts given to the generator and the frame expected from them. In the
  // last row a name and a token are given too, and 'unauth' still goes out without a payload.
  it.each<[string, Parameters<typeof socketPayloadGenerator>[0], SocketFrame]>([
    [
      'a channel with symbols',
      { type: 'subscribe', name: 'mark_price', symbols: ['MARK:BTCUSD'] },
      {
        type: 'subscribe',
        payload: { channels: [{ name: 'mark_price', symbols: ['MARK:BTCUSD'] }] },
      },
    ],
    [
      'a channel without symbols',
      { type: 'subscribe', name: 'system_status' },
      { type: 'subscribe', payload: { channels: [{ name: 'system_status' }] } },
    ],
    [
      'a token',
      { type: 'token-auth', token: 'token-1' },
      { type: 'token-auth', payload: { token: 'token-1' } },
    ],
    [
      'an empty token',
      { type: 'token-auth', token: '' },
      { type: 'token-auth', payload: { channels: [{}] } },
    ],
    [
      'nothing but its type',
      { type: 'unauth', name: 'orders', token: 'token-1' },
      { type: 'unauth' },
    ],
  ])('hold %s', (_name, parts, frame) => {
    // As JSON, because absent members must not be sent as null or turn up as undefined.
    expect(JSON.stringify(socketPayloadGenerator(parts))).toBe(JSON.stringify(frame));
  });

  it('wait for the socket, and only what still counts is sent, once', async () => {
    const { server, takeFrames, settle, follow } = await startScriptedSocket();
    // Runs inside the open handler, before the held frames are sent, so this subscription joins
    // those made while the socket was down and does not follow as a second frame.
    const resubscribe = jest.fn(() => sendMessage(subscription('MARK:BTCUSD', 'MARK:ETHUSD')));
    subscriber({ name: 'mark_price', onReconnect: resubscribe });

    await follow([['lose']]);
    // While no socket is open, XRPUSD is asked for and released, which leaves nothing to send.
    // BTCUSD is asked for twice here and once more by resubscribe, and 'unauth' is given twice,
    // yet the new socket gets one 'unauth' and one subscription for BTCUSD and ETHUSD.
    sendMessage(subscription('MARK:BTCUSD'));
    sendMessage(subscription('MARK:XRPUSD'));
    sendMessage({ type: 'unauth' });
    sendMessage(endOf(subscription('MARK:XRPUSD')));
    sendMessage(subscription('MARK:BTCUSD'));
    sendMessage({ type: 'unauth' });
    await follow([['connect', 'unauth', 'subscribe mark_price[MARK:BTCUSD MARK:ETHUSD]']]);
    expect(resubscribe).toHaveBeenCalledTimes(1);

    // An address that has no connection yet gets its own. The frame waits there until that socket
    // opens, and the main socket stays as it was.
    sendMessage(subscription('MARK:SOLUSD'), SECOND_URL);
    await settle();
    expect(takeFrames()).toEqual(['second: subscribe mark_price[MARK:SOLUSD]']);
    expect(server.openConnections()).toEqual([MAIN_URL, SECOND_URL]);
  });
});

describe('a lost socket', () => {
  it('is opened again after growing waits, the longest half a minute', async () => {
    const { server, wait, follow } = await startScriptedSocket();
    // With 1 the random factor is 0.5 + 1 / 2 = 1, so every wait has its full length: 1, 2, 4, 8
    // and 16 seconds, then 30, because 32 is above the limit.
    jest.mocked(Math.random).mockReturnValue(1);
    await follow([['lose']]);

    const waits: number[] = [];
    for (let seconds = 0; waits.length < 7; seconds += 1) {
      const before = server.attempts.length;
      await wait(1_000);
      if (server.attempts.length > before) {
        // Time elapsed so far, less the waits already recorded. The third attempt comes after 7
        // seconds, and 7 - (1 + 2) gives 4.
        waits.push(seconds + 1 - waits.reduce((sum, each) => sum + each, 0));
      }
    }
    expect(waits).toEqual([1, 2, 4, 8, 16, 30, 30]);
  });

  it('is opened again at once when the network or the user returns, and not in the background', async () => {
    const { server, device, wait, settle, follow } = await startScriptedSocket();
    // The loss has already set a timer for the next attempt. Going to the background clears it,
    // which is why ten minutes later the first attempt is still the only one.
    await follow([['lose'], ['background']]);
    await wait(600_000);
    expect(server.attempts).toHaveLength(1);

    server.newConnections = 'accepted';
    await follow([['return']]);
    expect(server.openConnections()).toEqual([MAIN_URL]);

    device.goOffline();
    await follow([['lose']]);
    // Five minutes of failures bring the waits to their longest. Going online must not sit out
    // what is left of such a wait: resume drops the timer, resets the failures and connects.
    await wait(300_000);
    server.newConnections = 'accepted';
    device.goOnline();
    await settle();
    expect(server.openConnections()).toEqual([MAIN_URL]);
  });

  it.each([
    ['prices', 'mark_price', ['MARK:BTCUSD', 'MARK:ETHUSD']],
    ['the account alone', 'positions', ['all']],
  ])(
    'is noticed when nobody closes it, though not while silence is normal: %s',
    async (_name, name, symbols) => {
      const { server, wait, takeFrames } = await startScriptedSocket();
      const onClose = jest.fn();
      subscriber({ name, onClose });
      // Nothing is subscribed yet, so there is no channel whose value could be asked for again,
      // and ten minutes of silence must not cost the socket.
      server.isSilent = true;
      await wait(600_000);
      expect(server.attempts).toHaveLength(1);

      server.isSilent = false;
      sendMessage(socketPayloadGenerator({ type: 'subscribe', name, symbols }));
      // Six equal frames: the subscription sent above and five repeats of it. A repeat carries at
      // most five symbols, so both prices fit and it reads like the original.
      await wait(62_000);
      // A quiet exchange is asked for its values now and then, and answers.
      expect(takeFrames()).toEqual(Array(6).fill(`subscribe ${name}[${symbols.join(' ')}]`));
      expect(onClose).not.toHaveBeenCalled();

      server.isSilent = true;
      await wait(25_000);
      expect(onClose).toHaveBeenCalledTimes(1);
      // Exactly two, because reopen connects at once and thereby clears the timer that lose has
      // just set for a later attempt.
      expect(server.attempts).toHaveLength(2);

      // The new line is held in the same silence. Whoever shows prices must know.
      const isMute = () => useSocketConnectionStore.getState().isMuteMap[MAIN_URL];
      // The loss cleared the frames and this subscriber has no onReconnect, so the test must
      // subscribe again. Without that the new socket would have nothing to ask for, and its
      // silence would pass as normal.
      const ask = () => sendMessage(socketPayloadGenerator({ type: 'subscribe', name, symbols }));
      ask();
      await wait(10_000);
      expect(isMute()).toBe(true);
      server.isSilent = false;
      ask();
      // The first message that arrives takes the flag back.
      await wait(0);
      expect(isMute()).toBe(false);
    },
  );

  it.each([
    ['two seconds, when the exchange answers repeated subscriptions', true, 2_000],
    ['at once, when it does not', false, 0],
  ])('is opened again on another network within %s', async (_name, isAnswering, ms) => {
    const { server, device, wait } = await startScriptedSocket();
    if (!isAnswering) server.answers = {};
    sendMessage(subscription('MARK:BTCUSD'));
    // A quiet hour is no reason to open sockets.
    await wait(3_600_000);
    expect(server.attempts).toHaveLength(1);

    server.isSilent = true;
    // No close event comes between the two, so the connection still counts as open when it hears
    // of the network. It therefore puts the line in doubt instead of connecting straight away.
    device.goOffline();
    device.goOnline();
    // The limit is checked from both sides: one attempt after 1,999 ms, two after 2,000. With 0
    // there is no earlier moment to check.
    if (ms > 0) {
      await wait(ms - 1);
      expect(server.attempts).toHaveLength(1);
    }
    await wait(1);
    expect(server.attempts).toHaveLength(2);
  });

  it('gives up an attempt that hangs', async () => {
    const { server, wait, follow } = await startScriptedSocket();
    await follow([['lose']]);
    server.newConnections = 'ignored';
    await wait(1_000);
    expect(mainStatus()).toBe(0);
    server.newConnections = 'accepted';
    // The hanging attempt is given up after 15 seconds. It was the second failure in a row, so the
    // next wait is at most 2 seconds, and 15 + 2 = 17.
    await wait(17_000);
    expect(mainStatus()).toBe(1);
  });
});

describe('messages', () => {
  it('reach the subscribers of their channel that are enabled', async () => {
    const { push } = await startScriptedSocket();
    const received: string[] = [];
    const listener = (name: string) => (message: { type: string }) =>
      received.push(`${name}: ${message.type}`);

    subscriber({ name: 'token-auth', onMessage: listener('login') });
    subscriber({
      names: ['trading_notifications', 'v2/user_trades'],
      onMessage: listener('notices'),
    });
    const prices = subscriber({ name: 'mark_price', onMessage: listener('prices') });

    // 'pnl', 'self_trade' and 'auto_topup' belong to trading_notifications and reach its
    // subscriber, while 'x' has none: six messages make five entries.
    for (const type of ['mark_price', 'pnl', 'self_trade', 'auto_topup', 'v2/user_trades', 'x']) {
      await push({ type });
    }
    // Of the four mark_price messages the first and the third are recorded. The second meets a
    // disabled subscriber and the fourth an unmounted one. The third must reach the callback of
    // the latest render.
    prices.rerender({ enabled: false, name: 'mark_price', onMessage: listener('prices') });
    await push({ type: 'mark_price' });
    prices.rerender({ enabled: true, name: 'mark_price', onMessage: listener('new prices') });
    await push({ type: 'mark_price' });
    prices.unmount();
    await push({ type: 'mark_price' });

    expect(received).toEqual([
      'prices: mark_price',
      'notices: pnl',
      'notices: self_trade',
      'notices: auto_topup',
      'notices: v2/user_trades',
      'new prices: mark_price',
    ]);
  });

  it('that are malformed, or break a subscriber, cost nobody else anything', async () => {
    const { server, push } = await startScriptedSocket();
    const onMessage = jest.fn();
    subscriber({
      name: 'mark_price',
      // Added first, so it is called first. If its error left the delivery loop, the subscriber
      // below would get nothing.
      onMessage: () => {
        throw new Error('broken');
      },
    });
    subscriber({ name: 'mark_price', onMessage });

    // Some of these are not JSON, the others are JSON without a text as type. None may reach a
    // subscriber or stop the valid message that follows.
    for (const text of ['', '{', 'null', '[]', '7', '"mark_price"', '{"type":7}', '{}']) {
      server.pushText(text);
    }
    expect(onMessage).not.toHaveBeenCalled();
    await push({ type: 'mark_price' });
    expect(onMessage).toHaveBeenCalledTimes(1);
  });
});

describe('after everything was closed', () => {
  it('the next frame opens the main socket again, which hears of network and app again', async () => {
    const { server, device, settle, follow, takeFrames } = await startScriptedSocket();
    ws.closeAllConnections();
    await settle();
    expect(server.openConnections()).toEqual([]);
    expect(ws.checkInactiveConnection()).toBe(true);

    // Creating the connection also starts the listeners that closeAllConnections stopped. The
    // second half of the test depends on it, since going online reaches the connection through
    // them.
    sendMessage(subscription('MARK:BTCUSD'));
    await settle();
    expect(takeFrames()).toEqual(['subscribe mark_price[MARK:BTCUSD]']);

    device.goOffline();
    await follow([['lose']]);
    server.newConnections = 'accepted';
    device.goOnline();
    await settle();
    expect(server.openConnections()).toEqual([MAIN_URL]);
  });

  it('releasing makes no new connection, and an empty address is refused', async () => {
    const { server, settle } = await startScriptedSocket();
    ws.closeAllConnections();
    // Both calls look for an existing connection and find none, so the single attempt counted
    // below is the one from the start.
    ws.unsubscribe({ name: 'orders' });
    ws.closeConnection();
    await settle();
    expect(server.attempts).toHaveLength(1);
    expect(() => WebSocketManager.getInstance().getConnection('')).toThrow(
      'WebSocket URL is required',
    );
  });
});
