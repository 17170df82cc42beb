import type { Any, Work } from '../any';
import type { Answers } from './nativeModules';
import { ANDROID_RELEASES, type NativeHalf, stateOf } from './phone';
import type { Views } from './views';

/** Methods of libraries that put objects of their own into the engine. */
export interface Installers {
  /**
   * In animations.ts this relies on the engine that installWorklets starts, so it must be called
   * after it.
   */
  installAnimations(): boolean;
  installNitro(): void;
  installWorklets(): boolean;
}

/**
 * The object is made once, so each call of getConstants gives the same one.
 */
const constants = (value: object) => ({ getConstants: () => value });
/**
 * Ignores its arguments and resolves with the same value at each call.
 */
const answering = (value: unknown) => () => Promise.resolve(value);

/** What the imitated native modules answer. */
export function makeAnswers(half: NativeHalf, views: Views, installers: Installers): Answers {
  const { host, facts, later, emit } = half;
  const { width, height, scale, insets, table, flags } = facts;
  const { plain } = host.disk;
  // Open sockets by the id that the script passes to connect. A send or close with an unknown id
  // does nothing.
  const sockets: Record<number, ReturnType<typeof host.openSocket>> = {};
  // Sizes in physical pixels, worked out from layout units. A width of 400 at a scale of 2.5 gives
  // 1000 pixels and a density of 400 dpi.
  const display = {
    width: width * scale,
    height: height * scale,
    scale,
    fontScale: 1,
    densityDpi: scale * 160,
  };

  return {
    // React Native's C++
    NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
      Object.entries(flags).map(([name, value]) => [name, () => value]),
    ),
    NativeMicrotasksCxx: {
      // Guarded, because the host calls the work outside any call of the script that could catch
      // its error.
      queueMicrotask: (work: Work) => host.queueMicrotask(half.guarded(work)),
    },
    NativeIdleCallbacksCxx: {
      // The work waits for a timer of 1 ms and so never runs inside the call that asks for it. It
      // is told that 50 ms remain, however long it has taken. The result is the timer's id, which
      // is why the host's clearTimer can cancel it.
      requestIdleCallback: (work: Work) =>
        later(() => work({ didTimeout: false, timeRemaining: () => 50 }), 1),
      cancelIdleCallback: host.clearTimer,
    },
    NativePerformanceCxx: {
      now: host.now,
      // Chosen so that timeOrigin plus now gives the wall clock time.
      timeOrigin: () => Date.now() - host.now(),
    },
    NativeDOMCxx: { ...views.measuring, linkRootNode: views.makeRoot },
    /** Animations end at once where they would end in time. */
    NativeAnimatedModule: {
      // Counts 16 ms for a frame: 30 frames finish after 480 ms, and an animation without frames
      // on the next timer. No values in between are produced; done gets the target value straight
      // away.
      startAnimatingNode(_id, _node, { frames = [], toValue }, done) {
        later(() => done({ finished: true, value: toValue, offset: 0 }), frames.length * 16);
      },
    },

    // React Native's Android half
    PlatformConstants: {
      ...constants({
        reactNativeVersion: { major: 0, minor: 85, patch: 3 },
        Version: facts.apiLevel,
        Release: ANDROID_RELEASES[facts.apiLevel],
        Model: 'Pixel 8',
        Brand: 'google',
        Manufacturer: 'Google',
        uiMode: 'normal',
      }),
      getAndroidID: () => 'a1b2c3d4e5f60718',
    },
    DeviceInfo: constants({
      Dimensions: { windowPhysicalPixels: display, screenPhysicalPixels: display },
      isEdgeToEdge: true,
    }),
    I18nManager: constants({
      isRTL: false,
      doLeftAndRightSwapInRTL: true,
      localeIdentifier: 'en_IN',
    }),
    SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
    StatusBarManager: constants({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    BlobModule: constants({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
    AppState: {
      ...constants({ initialAppState: stateOf(half).app_state }),
      getCurrentAppState: (done: Work) => done(stateOf(half)),
    },
    Appearance: { getColorScheme: () => 'dark' },
    AccessibilityInfo: Object.fromEntries(
      Object.keys(table.modules.AccessibilityInfo ?? {})
        .filter((name) => name.startsWith('is'))
        .map((name) => {
          // Only touch exploration follows the facts. The other questions whose names begin with
          // "is" are answered with false.
          const isOn = name === 'isTouchExplorationEnabled' && facts.hasScreenReader;
          return [name, (done: Work) => done(isOn)];
        }),
    ),
    IntentAndroid: { getInitialURL: answering(null), canOpenURL: answering(true) },
    PermissionsAndroid: {
      checkPermission: answering(true),
      requestPermission: answering('granted'),
    },
    HeadlessJsTaskSupport: {
      // The engine runs the script's timers in the background only while this count is above 0, so
      // the end of the last task lets them sleep again.
      notifyTaskFinished() {
        half.openTasks -= 1;
      },
    },
    ExceptionsManager: {
      reportException({ message, stack = [], isFatal }) {
        // Keeps the first 12 calls of the stack, one to a line below the message. A report without
        // a stack consists of the message alone.
        const calls = stack.slice(0, 12).map((at: Any) => {
          const { methodName, lineNumber, column } = at;
          return `    at ${methodName} (${lineNumber}:${column})`;
        });
        half.fail([message, ...calls].join('\n'), isFatal);
      },
    },
    Networking: {
      // Request and answer cross to the host as JSON text, so neither engine holds objects of the
      // other. Only a body given as a string is passed on. The script's id goes into each event,
      // which is how the script matches an answer to its request.
      sendRequest(method, url, id, headers, data, responseType) {
        const request = { method, url, headers, text: data?.string, responseType };
        host.request(JSON.stringify(request), (json) => {
          const answer = JSON.parse(json);
          // A failed request has an error text and no status, so it skips the response event and
          // only completes, with that text. A successful one sends status and headers first, then
          // the body if it is not empty, then the completion with null as its error.
          const error = answer.error ?? null;
          if (!error) {
            const { status, headers: answerHeaders, url: lastUrl } = answer;
            emit('didReceiveNetworkResponse', [id, status, answerHeaders, lastUrl]);
          }
          if (answer.body) emit('didReceiveNetworkData', [id, answer.body]);
          emit('didCompleteNetworkResponse', [id, error, false]);
        });
      },
    },
    WebSocketModule: {
      connect(url, _protocols, _options, id) {
        sockets[id] = host.openSocket(url, (event, text) => {
          // Holds the body for each of the four socket events, and the event's name picks one. The
          // id is added to it so that the script can tell its sockets apart.
          const details: Record<string, object> = {
            websocketOpen: { protocol: '' },
            websocketMessage: { type: 'text', data: text },
            websocketClosed: { code: 1000, reason: '' },
            websocketFailed: { message: text },
          };
          emit(event, { id, ...details[event] });
        });
      },
      send: (text, id) => sockets[id]?.send(text),
      close: (_code, _reason, id) => sockets[id]?.close(),
    },

    // Libraries
    RNCAsyncStorage: {
      // Calls back before it returns, with null for no error. A key that is not stored is still
      // listed: if only a is stored, as 1, asking for a and b gives the pairs a with 1 and b with
      // null.
      multiGet: (keys: string[], done) =>
        done(
          null,
          keys.map((key) => [key, plain[key] ?? null]),
        ),
      // Changes the disk's own object in place, so the values are there for whoever starts a phone
      // with the same disk.
      multiSet(pairs, done) {
        Object.assign(plain, Object.fromEntries(pairs));
        done(null);
      },
      multiRemove(keys, done) {
        for (const key of keys) delete plain[key];
        done(null);
      },
      getAllKeys: (done) => done(null, Object.keys(plain)),
    },
    RNCNetInfo: {
      getCurrentState: answering({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        isWifiEnabled: true,
        details: { isConnectionExpensive: false },
      }),
    },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { insets, frame: { x: 0, y: 0, width, height } },
    }),
    RNGestureHandlerModule: { install: () => true },
    RNGetRandomValues: { getRandomBase64: host.randomBase64 },
    KeyboardController: { viewPositionInWindow: answering({ x: 0, y: 0, width, height }) },
    NotifeeApiModule: { getPowerManagerInfo: answering({ activity: null }) },
    ReactNativeBlobUtil: {
      ...constants({
        CacheDir: '/cache',
        DocumentDir: '/files',
        LegacyDownloadDir: '/sdcard/Download',
      }),
      // Makes no request and writes no file. With a path the answer is that path, without one a
      // short fixed base64 text, and the status is 200 both times.
      fetchBlob: ({ path }, _task, _method, _url, _headers, _body, done) =>
        path
          ? done(null, 'path', path, { status: 200, headers: {} })
          : done(null, 'base64', 'AAAA', { status: 200, headers: {} }),
      scanFile: (_files, done) => done(null, true),
      unlink: (_path, done) => done(null, true),
    },
    NativeRNFBTurboApp: constants({
      NATIVE_FIREBASE_APPS: [
        {
          appConfig: { name: '[DEFAULT]' },
          options: { apiKey: 'key', appId: '1:1:android:1', projectId: 'project' },
        },
      ],
      FIREBASE_RAW_JSON: '{}',
    }),
    NativeRNFBTurboConfig: {
      fetchAndActivate: answering({
        result: true,
        constants: {
          values: {},
          lastFetchTime: 0,
          lastFetchStatus: 'success',
          fetchTimeout: 60,
          minimumFetchInterval: 30,
        },
      }),
    },
    NitroModules: { install: installers.installNitro },
    WorkletsModule: { installTurboModule: installers.installWorklets },
    ReanimatedModule: { installTurboModule: installers.installAnimations },
  };
}
