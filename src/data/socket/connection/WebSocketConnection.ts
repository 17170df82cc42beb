import {
  NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL,
  PRIVATE_SOCKET_CHANNEL,
  SOCKET_CHANNEL,
} from '@/config/environment/socketChannels';
import type { AppStateName } from '@/platform/app-state/contract';
import { basicLog } from './basicLog';
import { type ChannelSubscriberRef, ChannelSubscribers } from './channelSubscribers';
import { READY_STATE, type ReadyState, useSocketConnectionStore } from './connectionStore';
import { FramesInEffect } from './framesInEffect';
import { LineWatch } from './LineWatch';
import type { StateListeners } from './StateListeners';
import {
  type ChannelEntry,
  parseSocketMessage,
  type SocketFrame,
  type SocketMessage,
} from './socketFrames';

const FIRST_WAIT_MS = 1_000;
const LONGEST_WAIT_MS = 30_000;
/** On a bad network an attempt may hang for minutes before the system gives it up. */
const CONNECT_LIMIT_MS = 15_000;
/** A line that held this long was a good one: the waits start from the shortest again. */
const STEADY_MS = 30_000;

/** The exchange answers a subscription to one of these with the present value. */
const ANSWERED_CHANNELS: ReadonlySet<string | undefined> = new Set([
  SOCKET_CHANNEL.MARK_PRICE,
  SOCKET_CHANNEL.SPOT_PRICE,
  SOCKET_CHANNEL.V2_TICKER,
  SOCKET_CHANNEL.LAST_TRADED,
  NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL.SYSTEM_STATUS,
  PRIVATE_SOCKET_CHANNEL.POSITIONS,
]);

const SYMBOLS_ASKED_FOR = 5;

/**
 * Keeps one socket open for as long as it is wanted. Lost sockets are opened again after growing
 * waits, and at once when the network or the user returns; nothing is tried in the background.
 * Subscribers repeat their subscriptions themselves when they hear of the new socket.
 */
export class WebSocketConnection {
  private socket: WebSocket | undefined;
  private isOpen = false;
  private isMute = false;
  private hasBeenLost = false;
  private isClosedForGood = false;
  private openedAt = 0;
  private failures = 0;
  /** Ends the wait before the next attempt, or an attempt that takes too long. */
  private timer: ReturnType<typeof setTimeout> | undefined;

  /** What the present socket was told, or the next one has to be. */
  private readonly frames = new FramesInEffect();
  private readonly subscribers = new ChannelSubscribers();
  private readonly lineWatch = new LineWatch(
    () => this.askForValues(),
    () => this.reopen(),
    () => this.setIsMute(true),
  );

  constructor(
    private readonly url: string,
    private readonly stateListeners: StateListeners,
  ) {
    // A campaign wakes thousands of phones at once. Their users have not come, so neither do they.
    if (!stateListeners.isInBackground) this.connect();
  }

  subUnsub(frame: SocketFrame) {
    // A socket that is closing takes frames and drops them; its close event is still on the way.
    if (this.isOpen && this.socket?.readyState !== READY_STATE.OPEN) this.lose('closing');
    this.frames.add(frame);
    if (this.isOpen) this.send(frame);
  }

  subscribe(channel: ChannelEntry) {
    this.subUnsub({ type: 'subscribe', payload: { channels: [channel] } });
  }

  unsubscribe(channel: ChannelEntry) {
    this.subUnsub({ type: 'unsubscribe', payload: { channels: [channel] } });
  }

  addChannelSubscribers(subscriber: ChannelSubscriberRef) {
    this.subscribers.add(subscriber);
  }

  removeChannelSubscribers(subscriber: ChannelSubscriberRef) {
    this.subscribers.remove(subscriber);
  }

  addChannelSubscriber(name: string, onMessage: (message: SocketMessage) => void) {
    this.subscribers.add({ current: { enabled: true, name, onMessage } });
  }

  removeChannelSubscriber(name: string, onMessage: (message: SocketMessage) => void) {
    const subscriber = this.subscribers.find(
      (config) => config.name === name && config.onMessage === onMessage,
    );
    if (subscriber) this.subscribers.remove(subscriber);
  }

  /** True when nothing can be sent now. */
  checkInactiveConnection() {
    return !this.isOpen;
  }

  closeConnection() {
    this.isClosedForGood = true;
    this.lose('no longer wanted');
  }

  handleAppStateChange(state: AppStateName, previous: AppStateName) {
    if (state === 'background') this.rest();
    else if (previous === 'background') this.resume();
  }

  handleNetInfoStateChange(isConnected: boolean, wasConnected: boolean, isOtherNetwork: boolean) {
    if (isConnected && (!wasConnected || isOtherNetwork)) this.resume();
  }

  private rest() {
    this.lineWatch.stop();
    if (!this.socket) clearTimeout(this.timer);
  }

  private resume() {
    if (this.isClosedForGood || this.stateListeners.isInBackground) return;
    if (this.isOpen) {
      this.lineWatch.doubt();
      return;
    }
    this.failures = 0;
    this.letGo();
    this.connect();
  }

  private connect() {
    this.report(READY_STATE.CONNECTING);
    try {
      this.socket = new WebSocket(this.url);
    } catch {
      this.lose('the address is refused');
      return;
    }
    const { socket } = this;
    socket.onopen = () => this.opened(socket);
    socket.onmessage = ({ data }) => this.received(data);
    socket.onclose = () => this.lose('closed');
    // A close event follows every error. Some platforms throw an error that nobody listens to.
    socket.onerror = () => {};
    this.timer = setTimeout(() => this.lose('no connection in time'), CONNECT_LIMIT_MS);
  }

  private opened(socket: WebSocket) {
    clearTimeout(this.timer);
    this.openedAt = Date.now();
    // Frames are still held back here, so that a subscription made while the socket was down and
    // repeated now goes out once.
    if (this.hasBeenLost) this.subscribers.tell('onReconnect');
    if (this.socket !== socket) return;

    this.isOpen = true;
    for (const frame of this.frames.list()) this.send(frame);
    this.lineWatch.start();
    this.report(READY_STATE.OPEN);
  }

  private received(data: unknown) {
    this.lineWatch.heard();
    if (this.isMute) this.setIsMute(false);
    const message = parseSocketMessage(data);
    if (message) this.subscribers.deliver(message);
    else basicLog('WebSocketConnection', 'dropped an unreadable frame from', this.url);
  }

  private lose(reason: string) {
    const wasOpen = this.isOpen;
    this.letGo();
    basicLog('WebSocketConnection', reason, this.url);

    if (wasOpen) {
      this.hasBeenLost = true;
      if (Date.now() - this.openedAt >= STEADY_MS) this.failures = 0;
      this.frames.clear();
      this.subscribers.tell('onClose');
    }
    this.report(READY_STATE.CLOSED);
    this.connectLater();
  }

  private reopen() {
    this.lose('the line is dead');
    this.resume();
  }

  private connectLater() {
    if (this.isClosedForGood || this.stateListeners.isInBackground) return;
    const longest = Math.min(FIRST_WAIT_MS * 2 ** this.failures, LONGEST_WAIT_MS);
    this.failures += 1;
    // Spread out, so that an exchange that restarts is not met by all clients at once.
    const wait = longest * (0.5 + Math.random() / 2);
    this.timer = setTimeout(() => this.connect(), wait);
  }

  /** From here on the old socket is silent, however long the system takes to close it. */
  private letGo() {
    clearTimeout(this.timer);
    this.lineWatch.stop();
    this.isOpen = false;
    if (this.isMute) this.setIsMute(false);
    if (!this.socket) return;
    this.socket.onopen = null;
    this.socket.onmessage = null;
    this.socket.onclose = null;
    this.socket.close();
    this.socket = undefined;
  }

  private send(frame: SocketFrame) {
    this.socket?.send(JSON.stringify(frame));
  }

  /** The protocol has no ping: the repeated subscription to a few values serves, if it is answered. */
  private askForValues() {
    const channels = this.frames
      .list()
      .flatMap(({ payload }) => payload?.channels ?? [])
      .filter(({ name }) => ANSWERED_CHANNELS.has(name))
      .slice(0, 1)
      .map(({ name, symbols }) => ({ name, symbols: symbols?.slice(0, SYMBOLS_ASKED_FOR) }));
    if (channels.length === 0) return false;
    this.send({ type: 'subscribe', payload: { channels } });
    return true;
  }

  private setIsMute(isMute: boolean) {
    this.isMute = isMute;
    useSocketConnectionStore.getState().actions.setIsMute(isMute, this.url);
  }

  private report(status: ReadyState) {
    const { actions } = useSocketConnectionStore.getState();
    actions.setIsConnecting(status === READY_STATE.CONNECTING, this.url);
    actions.setConnectionStatus(status, this.url);
  }
}
