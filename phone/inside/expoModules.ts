/*
 * Fills `globalThis.expo` with base classes, a lookup for view events and one module object for
 * each entry of `facts.table.expo`. A function named in the table logs its call and gives back the
 * parsed JSON of `host.answerFor`, or null where that is undefined. Members written by hand are
 * laid over the generated ones. Secrets live in `host.disk`, behind a check made at each call. A
 * request goes out as JSON through `host.request`, and its answer lands in the response object
 * that the request was constructed with.
 */
import type { Any, Work } from '../any';
import { type NativeHalf, shortly } from './phone';

class EventEmitter {
  private readonly listeners: Record<string, Set<Work>> = {};
  addListener(name: string, listener: Work) {
    this.listeners[name] ??= new Set();
    this.listeners[name].add(listener);
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Work) {
    this.listeners[name]?.delete(listener);
  }
  removeAllListeners(name: string) {
    delete this.listeners[name];
  }
  emit(name: string, ...args: Any[]) {
    // The set is walked live: a listener that an earlier one removes is skipped, and a throwing
    // listener keeps the later ones from being called.
    for (const listener of this.listeners[name] ?? []) listener(...args);
  }
}
class SharedObject extends EventEmitter {
  release() {}
}

/** Expo's modules, which lie in an object of their own. */
export function installExpoModules({ host, facts }: NativeHalf) {
  const { secrets } = host.disk;
  const read = (name: string) => secrets[name] ?? null;
  const write = (value: string, name: string) => {
    secrets[name] = value;
  };
  const unlessLocked =
    (work: Work): Work =>
    (...args) => {
      // Options come last. If they are left out, the last argument is the name, a string without
      // `keychainService`, so the call counts as having no service of its own.
      const hasOwnService = args.at(-1)?.keychainService !== undefined;
      if (host.isLocked || (host.disk.hasBrokenKeystore && !hasOwnService)) {
        throw new Error('The keystore does not answer');
      }
      return work(...args);
    };

  const ownMembers: Record<string, object> = {
    ExpoFetchModule: requestClasses(host),
    ExponentConstants: {
      manifest: JSON.stringify(facts.expoConfig),
      executionEnvironment: 'bare',
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoSecureStore: {
      getValueWithKeySync: unlessLocked(read),
      setValueWithKeySync: unlessLocked(write),
      getValueWithKeyAsync: async (name: string) => unlessLocked(read)(name),
      setValueWithKeyAsync: async (value: string, name: string) => unlessLocked(write)(value, name),
    },
  };

  const modules = Object.entries(facts.table.expo).map(([name, members]) => {
    const module: Any = Object.assign(new EventEmitter(), { ViewPrototypes: {} });
    for (const [member, kind] of Object.entries(members)) {
      if (kind === 'Class') module[member] = class extends SharedObject {};
      if (!kind.endsWith('Function')) continue;
      module[member] = (...args: Any[]) => {
        const path = `${name}.${member}`;
        host.log('call', `${path}(${shortly(args)})`);
        const answer = host.answerFor(path);
        const value = answer === undefined ? null : JSON.parse(answer);
        return kind === 'AsyncFunction' ? Promise.resolve(value) : value;
      };
    }
    // Hand-written members replace generated ones of the same name, and so are not logged. For
    // other modules `ownMembers[name]` is undefined, which `Object.assign` ignores.
    return [name, Object.assign(module, ownMembers[name])];
  });

  const engine: Any = globalThis;
  engine.expo = {
    EventEmitter,
    SharedObject,
    SharedRef: class extends SharedObject {},
    NativeModule: class extends EventEmitter {},
    modules: Object.fromEntries(modules),
    uuidv4: host.uuid,
    getViewConfig(name: string) {
      // An event `onLoad` becomes the key `topLoad` with `registrationName: 'onLoad'`. A name that
      // the table lacks gives no events.
      const events = Object.entries(facts.table.expo[name] ?? {})
        .filter(([, kind]) => kind === 'Events')
        .map(([event]) => [event.replace(/^on/, 'top'), { registrationName: event }]);
      return { validAttributes: {}, directEventTypes: Object.fromEntries(events) };
    },
    reloadAppAsync: async () => host.log('call', 'reloadAppAsync'),
  };
}

function requestClasses(host: NativeHalf['host']) {
  class NativeResponse extends SharedObject {
    answer: Any = { headers: {}, body: '' };
    get _rawHeaders() {
      return Object.entries(this.answer.headers);
    }
    get status() {
      return this.answer.status;
    }
    get url() {
      return this.answer.url;
    }
    async arrayBuffer() {
      return Uint8Array.from(host.decode(this.answer.body)).buffer;
    }
    async text() {
      return String(host.decode(this.answer.body));
    }
  }
  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    start(url: string, { method, headers }: Any, body?: Uint8Array) {
      // JSON has no type for bytes, so they travel as an array of numbers. Without a body `bytes`
      // is undefined and `stringify` drops the key.
      const request = JSON.stringify({ method, url, headers, bytes: body && [...body] });
      return new Promise<void>((done, fail) => {
        host.request(request, (json) => {
          const answer = JSON.parse(json);
          if (answer.error) return fail(new Error(answer.error));
          // Stored before `done`, so that status, headers and body can be read as soon as `start`
          // resolves. After an error the response keeps what it had.
          this.response.answer = answer;
          done();
        });
      });
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}
