import { randomBytes, randomUUID } from 'node:crypto';
import type { Any, Work } from './any';
import { isOnThisMachine, type Network, openNetwork } from './network';
import { openWebPage } from './webPage';

/** What stays on a phone between two starts. */
export interface Disk {
  /** The store that anyone with the phone can read. */
  plain: Record<string, string>;
  /** The keystore. */
  secrets: Record<string, string>;
  /** The files of the encrypted store. */
  files: Record<string, { key: string; entries: Record<string, Any> }>;
  /** What web pages have stored, by their origin. */
  pages: Record<string, Record<string, string>>;
  isFull?: boolean;
  /** The keystore refuses all that was ever kept under its usual service. */
  hasBrokenKeystore?: boolean;
}

export const emptyDisk = (): Disk => ({ plain: {}, secrets: {}, files: {}, pages: {} });

interface Request {
  method: string;
  url: string;
  headers?: [string, string][];
  text?: string;
  bytes?: number[];
  responseType?: string;
}

export type Host = ReturnType<typeof createHost>;

/** All that reaches out of the phone's engine. What passes between the two are functions, texts and numbers. */
export function createHost(disk: Disk, isLocked: boolean) {
  const began = performance.now();
  const timers = new Map<number, Parameters<typeof clearTimeout>[0]>();
  const closing: (() => void)[] = [];
  const failures: string[] = [];
  const lines: string[] = [];
  const answers: Record<string, unknown> = {};
  const network = openNetwork();
  let lastTimer = 0;
  let isOff = false;

  const host = {
    disk,
    isLocked,
    network,
    failures,
    /** Calls of the native half, requests and what pages say, oldest first. */
    lines,
    /** What native code hides behind a script's object: the copy of a value, or a view's node. */
    nativeState: new WeakMap<object, Any>(),
    now: () => performance.now() - began,
    log: (kind: string, text: string) => void lines.push(`${kind} ${text}`),
    fail: (text: string) => void failures.push(text),
    answers,
    /** As JSON, so that the script gets an object of its own engine. */
    answerFor: (path: string) => (path in answers ? JSON.stringify(answers[path]) : undefined),
    queueMicrotask,
    setTimer(work: Work, ms: number, repeats: boolean) {
      lastTimer += 1;
      if (!isOff) timers.set(lastTimer, (repeats ? setInterval : setTimeout)(work, ms));
      return lastTimer;
    },
    clearTimer: (id: number) => clearTimeout(timers.get(id)),
    randomBase64: (length: number) => randomBytes(length).toString('base64'),
    uuid: () => randomUUID(),
    decode: (base64: string) => Buffer.from(base64, 'base64'),

    request(json: string, done: (answerJson: string) => void) {
      const request: Request = JSON.parse(json);
      host.log('request', `${request.method} ${request.url}`);
      answerTo(request, network)
        .catch((error: Error) => ({ error: error.message }))
        .then((answer) => !isOff && done(JSON.stringify(answer)));
    },
    openSocket(url: string, tell: (event: string, text?: string) => void) {
      host.log('request', `socket ${url}`);
      const socket = new network.Socket(url)
        .on('open', () => tell('websocketOpen'))
        .on('message', (data) => tell('websocketMessage', String(data)))
        .on('close', () => !isOff && tell('websocketClosed'))
        .on('error', (error) => tell('websocketFailed', error.message));
      closing.push(() => socket.terminate());
      return socket;
    },
    openPage(url: string, html: string | undefined, scriptBefore: string, tell: Work) {
      // A page elsewhere is there, and empty.
      const content = html ?? (isOnThisMachine(url) ? undefined : '<title>Elsewhere</title>');
      const page = openWebPage({
        ...{ log: host.log, network, stored: disk.pages },
        ...{ url, html: content, scriptBefore, tell },
      });
      closing.push(page.close);
      return page;
    },

    /** The system ends the app. */
    switchOff() {
      isOff = true;
      for (const timer of timers.values()) clearTimeout(timer);
      for (const close of closing) close();
    },
  };
  return host;
}

async function answerTo(request: Request, network: Network) {
  const { method, url, headers = [], text, bytes, responseType } = request;
  const answer = await network.fetch(url, {
    method,
    headers: Object.fromEntries(headers),
    body: text ?? (bytes ? Buffer.from(bytes) : undefined),
  });
  const body = Buffer.from(await answer.arrayBuffer());
  return {
    status: answer.status,
    headers: Object.fromEntries(answer.headers),
    url: answer.url,
    body: body.toString(responseType === 'text' ? 'utf8' : 'base64'),
  };
}
