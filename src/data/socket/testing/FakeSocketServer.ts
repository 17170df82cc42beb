import type { SocketFrame } from '../connection/socketFrames';

export interface RecordedFrame {
  url: string;
  frame: SocketFrame;
}

type Answer = (frame: SocketFrame) => object | undefined;

/**
 * A WebSocket server in memory. While installed, the client's own `WebSocket` calls reach it.
 * Like a network it never calls back at once, but after the client's current task.
 */
export class FakeSocketServer {
  /** Everything received, in order. */
  readonly frames: RecordedFrame[] = [];
  /** Addresses of all attempts to connect, refused ones included. */
  readonly attempts: string[] = [];
  /** What becomes of the next attempts to connect: "ignored" ones never end. */
  newConnections: 'accepted' | 'refused' | 'ignored' = 'accepted';
  /** The line looks open, but nothing passes in either direction. */
  isSilent = false;
  /** Replies by the type of a frame. */
  answers: Partial<Record<SocketFrame['type'], Answer>> = {};

  private readonly sockets = new Set<FakeWebSocket>();

  /** Returns the way to put the real one back. */
  install() {
    const original = globalThis.WebSocket;
    const server = this;
    globalThis.WebSocket = class extends FakeWebSocket {
      constructor(url: string) {
        super(server, url);
      }
    } as unknown as typeof WebSocket;
    return () => {
      globalThis.WebSocket = original;
    };
  }

  push(message: object, url?: string) {
    this.pushText(JSON.stringify(message), url);
  }

  pushText(text: string, url?: string) {
    if (this.isSilent) return;
    for (const socket of this.open(url)) socket.onmessage?.({ data: text });
  }

  /** Closes the sockets of the address, or all. */
  drop(url?: string) {
    for (const socket of this.open(url)) this.end(socket);
  }

  /** Addresses with an open socket, one for each. */
  openConnections() {
    return this.open().map(({ url }) => url);
  }

  /** Called by the client's sockets. */
  connect(socket: FakeWebSocket) {
    this.attempts.push(socket.url);
    const outcome = this.newConnections;
    afterTask(() => {
      if (socket.readyState !== CONNECTING || outcome === 'ignored') return;
      if (outcome === 'refused') return this.end(socket);
      this.sockets.add(socket);
      socket.readyState = OPEN;
      socket.onopen?.();
    });
  }

  receive({ url }: FakeWebSocket, text: string) {
    if (this.isSilent) return;
    const frame: SocketFrame = JSON.parse(text);
    this.frames.push({ url, frame });
    afterTask(() => {
      const answer = this.answers[frame.type]?.(frame);
      if (answer) this.push(answer, url);
    });
  }

  forget(socket: FakeWebSocket) {
    this.sockets.delete(socket);
  }

  private open(url?: string) {
    return [...this.sockets].filter((socket) => url === undefined || socket.url === url);
  }

  private end(socket: FakeWebSocket) {
    this.sockets.delete(socket);
    socket.readyState = CLOSED;
    socket.onerror?.();
    socket.onclose?.();
  }
}

const CONNECTING = 0;
const OPEN = 1;
const CLOSING = 2;
const CLOSED = 3;

class FakeWebSocket {
  readyState = CONNECTING;
  onopen: (() => void) | null = null;
  onmessage: ((event: { data: unknown }) => void) | null = null;
  onclose: (() => void) | null = null;
  onerror: (() => void) | null = null;

  constructor(
    private readonly server: FakeSocketServer,
    readonly url: string,
  ) {
    server.connect(this);
  }

  send(text: string) {
    if (this.readyState === CONNECTING) throw new Error('Sent before the socket was open');
    if (this.readyState === OPEN) this.server.receive(this, text);
  }

  close() {
    if (this.readyState >= CLOSING) return;
    this.readyState = CLOSING;
    this.server.forget(this);
    afterTask(() => {
      this.readyState = CLOSED;
      this.onclose?.();
    });
  }
}

/** Not `queueMicrotask`, which fake timers replace. */
function afterTask(task: () => void) {
  void Promise.resolve().then(task);
}
