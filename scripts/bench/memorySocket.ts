const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const START_LIMIT_MS = 5_000;

/** A socket that opens at once and whose messages the caller hands over. Replaces the real one. */
export function memorySocket() {
  const sent: string[] = [];
  let socket: MemorySocket | undefined;

  class MemorySocket {
    readyState = 0;
    onopen?: () => void;
    onmessage?: (event: { data: string }) => void;

    constructor() {
      socket = this;
      queueMicrotask(() => {
        this.readyState = 1;
        this.onopen?.();
      });
    }
    send(text: string) {
      sent.push(text);
    }
    close() {}
  }
  Object.assign(globalThis, { WebSocket: MemorySocket });

  return {
    receive: (text: string) => socket?.onmessage?.({ data: text }),
    /** Settles once the client has asked for all these channels. */
    async subscribed(channels: readonly string[]) {
      const isAskedFor = (channel: string) => sent.some((text) => text.includes(`"${channel}"`));
      for (let ms = 0; !channels.every(isAskedFor); ms += 10) {
        if (ms > START_LIMIT_MS) throw new Error(`Not subscribed: ${channels}; sent: ${sent}`);
        await wait(10);
      }
    },
  };
}
