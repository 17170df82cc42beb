/*
 * Puts recording versions in place of the global XMLHttpRequest and fetch. Each notes a request as
 * it leaves, passes it on to the original, and reports the outcome through the function that the
 * log store returned. Call it once: a second call would wrap the wrappers and list requests twice.
 */
import { requestStarted } from './networkLogStore';

interface RecordingOptions {
  mostRequests: number;
  ignoredHosts: readonly string[];
  ignoredAddresses: readonly string[];
}

/** Notes every request of the client from now on, whichever way it is sent. */
export function recordRequests({ mostRequests, ignoredHosts, ignoredAddresses }: RecordingOptions) {
  function started(method: string, address: string, headers: Record<string, string>, body: string) {
    // Ignored requests yield undefined, which is why the callers below write "ended?.".
    if (ignoredHosts.includes(hostOf(address)) || ignoredAddresses.includes(address)) return;
    return requestStarted({ method, address, headers, body }, mostRequests);
  }

  globalThis.XMLHttpRequest = class extends XMLHttpRequest {
    private method = '';
    private address = '';
    private headers: Record<string, string> = {};

    override open(method: string, address: string | URL, ...more: unknown[]) {
      this.method = method;
      this.address = String(address);
      // One object can be opened again for another request, which must not inherit the earlier
      // headers.
      this.headers = {};
      super.open(...([method, address, ...more] as Parameters<XMLHttpRequest['open']>));
    }

    override setRequestHeader(name: string, value: string) {
      this.headers[name] = value;
      super.setRequestHeader(name, value);
    }

    override send(body?: XMLHttpRequestBodyInit | Document | null) {
      const ended = started(this.method, this.address, this.headers, textOf(body));
      // This event follows success, error, abort and timeout alike, so no entry stays pending
      // after its request is over.
      this.addEventListener('loadend', () => {
        // Reading responseText throws for other response types, so those are noted by type, such
        // as "[blob]".
        const isText = this.responseType === '' || this.responseType === 'text';
        ended?.(this.status, isText ? this.responseText : `[${this.responseType}]`);
      });
      super.send(body);
    }
  };

  // Taken before the replacement; otherwise the new function would call itself without end.
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const address = input instanceof Request ? input.url : String(input);
    const headers = Object.fromEntries(new Headers(init?.headers));
    const ended = started(init?.method ?? 'GET', address, headers, textOf(init?.body));
    try {
      const reply = await send(input, init);
      // The answer's text is left out, since a body can be read only once and belongs to the
      // caller.
      ended?.(reply.status);
      return reply;
    } catch (error) {
      ended?.(0, String(error));
      // Thrown again so that the caller meets the same failure as without the log.
      throw error;
    }
  };
}

const textOf = (body: unknown) => (typeof body === 'string' ? body : body ? '[data]' : '');

const hostOf = (address: string) => /^\w+:\/\/([^/?#]+)/.exec(address)?.[1] ?? '';
