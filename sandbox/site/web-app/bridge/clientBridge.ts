/** What the client puts into the page before its content. Absent in a plain browser. */
declare global {
  interface Window {
    ReactNativeWebView?: { postMessage(text: string): void };
    isRNWebView?: boolean;
    isRNMarketsScreen?: boolean;
    /** Of the client in a browser, which gets no text messages. */
    __receiveTextMessage?(text: string): void;
    /** For tests: sends any message to the client. */
    sendToClient: typeof sendToClient;
    /** For tests: what the client has sent since the page was loaded, oldest first. */
    receivedFromClient: ClientMessage[];
  }
}

export interface ClientMessage {
  name: string;
  data?: unknown;
}

const received: ClientMessage[] = [];
const listeners = new Set<(message: ClientMessage) => void>();

export const isInClient = () => window.isRNWebView === true;

/** Posts a message to the client. Outside the client there is nobody to hear it. */
export function sendToClient(type: string, payload?: unknown): void {
  window.ReactNativeWebView?.postMessage(JSON.stringify({ messageType: type, payload }));
}

export function listenToClient(listener: (message: ClientMessage) => void, signal?: AbortSignal) {
  listeners.add(listener);
  signal?.addEventListener('abort', () => listeners.delete(listener));
}

/** From here on the page hears the client. */
export function openBridge(): void {
  window.sendToClient = sendToClient;
  window.receivedFromClient = received;
  window.addEventListener('message', ({ origin, data }) => {
    // The client raises its messages inside the page; other windows have nothing to say here.
    if (origin !== window.location.origin || data?.type !== 'RN_MESSAGE_EVENTS') return;
    const message = data.payload as ClientMessage;
    received.push(message);
    for (const listener of listeners) listener(message);
  });
}
