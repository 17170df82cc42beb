/*
 * Routes frames, channels and subscribers to the connection of their address, and passes app-state
 * and network changes on to all connections through one shared StateListeners. Calls that need a
 * socket go through getConnection, which creates a missing connection; calls that release
 * something look for an existing one and otherwise do nothing. Without an address, getConnection
 * throws until init has set the main one. After closeAllConnections the next connection created
 * starts the listeners again.
 */
import type { AppStateName } from '@/platform/app-state/contract';
import { basicLog } from './basicLog';
import type { ChannelSubscriberRef } from './channelSubscribers';
import { StateListeners } from './StateListeners';
import type { ChannelEntry, SocketFrame, SocketMessage } from './socketFrames';
import { WebSocketConnection } from './WebSocketConnection';

/** The main socket's address, from `init` on. */
let defaultUrl: string | undefined;
let instance: WebSocketManager | undefined;

/**
 * Owns one connection for each socket address. Wherever an address may be left out, the main
 * socket is meant; an empty address is none.
 */
export class WebSocketManager {
  private readonly connections = new Map<string, WebSocketConnection>();
  private readonly sharedStateListeners: StateListeners;
  private areListenersCleanedUp = false;

  constructor() {
    // sendMessage is this method passed around as a bare function. Without the binding it would
    // lose the manager and fail on its first call.
    this.subUnsub = this.subUnsub.bind(this);
    this.sharedStateListeners = new StateListeners(
      (...change) => this.handleAppStateChange(...change),
      (...change) => this.handleNetInfoStateChange(...change),
    );
  }

  static init({ webSocketUrl }: { webSocketUrl: string }) {
    defaultUrl = webSocketUrl;
    WebSocketManager.getInstance().getConnection();
  }

  static getInstance() {
    instance ??= new WebSocketManager();
    return instance;
  }

  static initializeListeners() {
    instance?.startListeners();
  }

  getConnection(url?: string) {
    // Falls back to the main address only when none is given. An empty one is kept and refused
    // below, so it cannot end up on the main socket by mistake.
    const address = url ?? defaultUrl;
    if (!address) {
      throw new Error(
        'WebSocket URL is required. Either provide it as parameter or call WebSocketManager.init() first.',
      );
    }
    const existing = this.connections.get(address);
    if (existing) return existing;

    basicLog('WebSocketManager', 'Creating new WebSocket connection for:', address);
    const connection = new WebSocketConnection(address, this.sharedStateListeners);
    this.connections.set(address, connection);
    // Android builds the client's views again in the same process, without its start-up steps.
    if (this.areListenersCleanedUp) this.startListeners();
    return connection;
  }

  subscribe(channel: ChannelEntry, url?: string) {
    this.getConnection(url).subscribe(channel);
  }

  unsubscribe(channel: ChannelEntry, url?: string) {
    this.existing(url)?.unsubscribe(channel);
  }

  addSubscribers(subscriber: ChannelSubscriberRef) {
    this.getConnection(subscriber.current.webSocketUrl).addChannelSubscribers(subscriber);
  }

  /**
   * Goes by the address in the subscriber's present configuration, which must still be the one it
   * was added under; otherwise the search ends at another connection or at none.
   */
  removeSubscribers(subscriber: ChannelSubscriberRef) {
    this.existing(subscriber.current.webSocketUrl)?.removeChannelSubscribers(subscriber);
  }

  addChannelSubscriber(name: string, onMessage: (message: SocketMessage) => void, url?: string) {
    this.getConnection(url).addChannelSubscriber(name, onMessage);
  }

  removeChannelSubscriber(name: string, onMessage: (message: SocketMessage) => void, url?: string) {
    this.existing(url)?.removeChannelSubscriber(name, onMessage);
  }

  closeConnection(url?: string) {
    const address = url ?? defaultUrl;
    if (!address) return;
    // Closing marks the connection as finished, so it makes no further attempts. It has to leave
    // the map as well, or getConnection would keep handing out a connection that cannot open
    // again.
    this.connections.get(address)?.closeConnection();
    this.connections.delete(address);
  }

  closeAllConnections() {
    for (const connection of this.connections.values()) connection.closeConnection();
    this.connections.clear();
    this.sharedStateListeners.cleanup();
    this.areListenersCleanedUp = true;
  }

  /** True when nothing can be sent to the address now. */
  checkInactiveConnection(url?: string) {
    return this.existing(url)?.checkInactiveConnection() ?? true;
  }

  handleAppStateChange(state: AppStateName, previous: AppStateName) {
    for (const connection of this.connections.values()) {
      connection.handleAppStateChange(state, previous);
    }
  }

  handleNetInfoStateChange(isConnected: boolean, wasConnected: boolean, isOtherNetwork: boolean) {
    for (const connection of this.connections.values()) {
      connection.handleNetInfoStateChange(isConnected, wasConnected, isOtherNetwork);
    }
  }

  /** Hands a frame to the connection, which sends it now or once its socket is open. */
  subUnsub(frame: SocketFrame, url?: string) {
    this.getConnection(url).subUnsub(frame);
  }

  private existing(url?: string) {
    const address = url ?? defaultUrl;
    return address ? this.connections.get(address) : undefined;
  }

  /**
   * May be called while the listeners are running, because both init methods ignore a repeated
   * start.
   */
  private startListeners() {
    this.areListenersCleanedUp = false;
    this.sharedStateListeners.initAppStateListener();
    this.sharedStateListeners.initNetInfoListener();
  }
}

/**
 * Created when the module loads, before init is called. That opens no socket: the first connection
 * is made when an address is first needed.
 */
export const ws = WebSocketManager.getInstance();
export const sendMessage = ws.subUnsub;
