/*
 * Builds a second JavaScript engine beside the script's own and the module through which both
 * exchange values. A value first becomes a `Copy`, kept in `host.nativeState` behind a reference
 * object, and takes shape in an engine once `toValue` is called with that engine's global object.
 * Scheduled work goes through the host's timers, while the synchronous calls run at once and hand
 * their result back. Both engines get a proxy of the same make over the same copies.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { projectDir } from '../scripts/setup/projectDir.mjs';
import type { Any, Fields, Work } from './any';
import type { Host } from './host';

/** The global object of one of the two engines. */
type Engine = Any;
/** A value on its way between the engines. */
interface Copy {
  /**
   * Builds objects with the constructors of the engine given, so that they belong to it.
   */
  toValue(engine: Engine): Any;
  /**
   * Set for ordinary functions only, so that the other engine can ask for a call without holding
   * the function.
   */
  call?: Work;
  /**
   * Set for synchronizables only: the copy of the latest value.
   */
  current?: Copy;
}

/**
 * Each name is also that of the C++ file from which the code is read.
 */
const UNPACKERS = [
  'ValueUnpacker',
  'SynchronizableUnpacker',
  'ShareableHostUnpacker',
  'ShareableGuestUnpacker',
  'CustomSerializableUnpacker',
];

/**
 * The second engine of a phone, in which animations and gestures run. As in the C++ of its library,
 * values are copied between the engines and functions travel as source text, so an animation that
 * calls an ordinary function fails here as it does on a phone. `main` is the script's global object.
 */
export function createWorklets(
  host: Host,
  main: Engine,
  guardedOnMain: (work: Work) => Work,
  flags: Fields,
) {
  const context = vm.createContext({});
  // Evaluated inside, this gives the engine's real global object, with its own `Object`, `Array`
  // and `Map`.
  const ui: Engine = vm.runInContext('globalThis', context);

  const refTo = (engine: Engine, copy: Copy) => {
    const ref = new engine.Object();
    host.nativeState.set(ref, copy);
    ref.__serializableRef = true;
    return ref;
  };
  const copyBehind = (ref: Any): Copy => {
    // Undefined passes without a reference. Other values need a copy behind them, and native state
    // of another kind, which has no `toValue`, does not count.
    if (ref === undefined) return plain(undefined);
    const copy: Copy | undefined = host.nativeState.get(ref);
    if (copy?.toValue) return copy;
    throw new Error('A value reached the other engine without being made ready for it.');
  };

  // ---- Copies of each kind -----------------------------------------------------------------------
  const plain = (value?: Any): Copy => ({ toValue: () => value });
  // Makes the value at most once for each engine, so a second `toValue(ui)` gives the identical
  // object. Asking `has` keeps even an undefined result from being made again.
  const once = (make: (engine: Engine) => Any): Copy => {
    const made = new Map<Engine, Any>();
    return {
      toValue(engine) {
        if (!made.has(engine)) made.set(engine, make(engine));
        return made.get(engine);
      },
    };
  };
  function objectCopy(object: Fields, source?: object): Copy {
    // The references are resolved now, so a property replaced later does not reach the copy.
    const parts = Object.entries(object).map(([key, ref]) => [key, copyBehind(ref)] as const);
    // Native state of the source, or else of the object itself, goes along to each value made from
    // the copy.
    const state = host.nativeState.get(source ?? object) ?? host.nativeState.get(object);
    return {
      toValue(engine) {
        const value = new engine.Object();
        for (const [key, copy] of parts) value[key] = copy.toValue(engine);
        if (state) host.nativeState.set(value, state);
        return value;
      },
    };
  }
  function arrayCopy(array: Any[]): Copy {
    const parts = Array.from(array, copyBehind);
    return { toValue: (engine) => engine.Array.from(parts.map((copy) => copy.toValue(engine))) };
  }
  function mapCopy(keys: Any[], values: Any[]): Copy {
    const [from, to] = [arrayCopy(keys), arrayCopy(values)];
    return {
      toValue(engine) {
        const all = to.toValue(engine);
        // Keys and values are paired by position: [a, b] and [1, 2] become [[a, 1], [b, 2]].
        const entries = from.toValue(engine).map((key: Any, index: number) => [key, all[index]]);
        return new engine.Map(entries);
      },
    };
  }
  const unpacked = (object: Fields, kind: 'Handle' | 'Worklet') => {
    const parts = objectCopy(object);
    return once((engine) => engine.__valueUnpacker(parts.toValue(engine), kind));
  };
  /** Only its own engine can call it. The other one holds a reference, which is no function. */
  function functionCopy(owner: Engine, work: Work): Copy {
    // The reference given to the other engine leads to this same copy, so a function that travels
    // there and back is the original again.
    const copy: Copy = {
      call: work,
      toValue: (engine) => (engine === owner ? work : refTo(engine, copy)),
    };
    return copy;
  }
  function anyCopy(engine: Engine, value: Any, source?: object): Copy {
    if (value === null || (typeof value !== 'object' && typeof value !== 'function')) {
      // A symbol arrives as its text, other primitives as they are.
      return plain(typeof value === 'symbol' ? String(value) : value);
    }
    // Must come before the test for functions: a worklet is a function too, and would otherwise
    // arrive as a reference that cannot be called.
    if (value.__workletHash !== undefined) return unpacked(value, 'Worklet');
    if (value.__init !== undefined) return unpacked(value, 'Handle');
    if (typeof value === 'function') return functionCopy(engine, value);
    if (Array.isArray(value)) return arrayCopy(value);
    // Goes by the tag, since `instanceof` fails for a buffer from another engine. The buffer is
    // shared, not copied.
    if (Object.prototype.toString.call(value) === '[object ArrayBuffer]') return plain(value);
    return objectCopy(value, source);
  }

  function makersOf(engine: Engine): Record<string, Work> {
    // The keys are endings of method names: the empty one gives `createSerializable`, and `Map`
    // gives `createSerializableMap`.
    const copies: Record<string, (...args: Any[]) => Copy> = {
      '': (value, _retain, source) => anyCopy(engine, value, source),
      String: plain,
      Number: plain,
      Boolean: plain,
      BigInt: plain,
      HostObject: plain,
      Undefined: () => plain(undefined),
      Null: () => plain(null),
      Object: (object, _retain, source) => objectCopy(object, source),
      TurboModuleLike: (object) => objectCopy(object),
      Array: arrayCopy,
      Map: mapCopy,
      Set: (values) => {
        const copy = arrayCopy(values);
        return { toValue: (target) => new target.Set(copy.toValue(target)) };
      },
      Worklet: (object) => unpacked(object, 'Worklet'),
      Initializer: (object) => unpacked(object, 'Handle'),
      Function: (work) => functionCopy(engine, work),
    };
    return Object.fromEntries(
      Object.entries(copies).map(([kind, copy]) => [
        kind,
        (...args: Any[]) => refTo(engine, copy(...args)),
      ]),
    );
  }

  // ---- Running in the second engine --------------------------------------------------------------
  const fail = (error: Any) => host.fail(`In an animation: ${error?.stack ?? error}`);
  // An error is noted as a failure of the host and goes no further; the result is then undefined.
  const guarded = (work: Work) => {
    try {
      return work();
    } catch (error) {
      fail(error);
    }
  };
  // Takes the worklet's shape in the second engine, calls it, and turns the reference it returns
  // into a value for `engine`. Errors reach the caller, as nothing is guarded here.
  const runSync = (ref: Any, engine: Engine = main) =>
    copyBehind(copyBehind(ref).toValue(ui)()).toValue(engine);
  const schedule = (ref: Any) => {
    // Resolved before the timer is set, so a value that was not made ready fails at the caller's
    // line.
    const copy = copyBehind(ref);
    host.setTimer(() => guarded(() => copy.toValue(ui)()), 0, false);
  };

  // `engine` is the side that calls: references are made for it, and the functions it passes in
  // belong to it.
  function proxyFor(engine: Engine) {
    const makers = Object.entries(makersOf(engine)).map(([kind, make]) => [
      `createSerializable${kind}`,
      make,
    ]);
    return {
      ...Object.fromEntries(makers),
      scheduleOnUI: schedule,
      runOnUISync: (ref: Any) => runSync(ref),
      runOnRuntimeSync: (_runtime: Any, ref: Any) => runSync(ref),
      // Gives the result to the calling engine, where the two above give it to the main one.
      runOnRuntimeSyncWithId: (_id: Any, ref: Any) => runSync(ref, engine),
      scheduleOnRuntime: (_runtime: Any, ref: Any) => schedule(ref),
      scheduleOnRuntimeWithId: (_id: Any, ref: Any) => schedule(ref),
      // No further engine is made: work for a runtime of any name runs in the second one.
      createWorkletRuntime: (name: string) => ({ name }),
      reportFatalErrorOnJS: (message: string, stack?: string) => fail(stack ?? message),
      // A flag that the library's file does not list counts as off.
      getStaticFeatureFlag: (name: string) => flags[name] ?? false,
      setDynamicFeatureFlag() {},
      getUIRuntimeHolder: () => new engine.Object(),
      getUISchedulerHolder: () => new engine.Object(),
      propagateModuleUpdate() {},
      registerCustomSerializable(determine: Any, pack: Any, unpack: Any, typeId: number) {
        ui.__customSerializationRegistry ??= new ui.Array();
        // The type's number is its place in the registry, and the three functions are stored in
        // their shape for the second engine.
        ui.__customSerializationRegistry[typeId] = {
          determine: copyBehind(determine).toValue(ui),
          pack: copyBehind(pack).toValue(ui),
          unpack: copyBehind(unpack).toValue(ui),
        };
      },
      createCustomSerializable(data: Any, typeId: number) {
        const copy = copyBehind(data);
        return refTo(engine, {
          toValue: (target) => target.__customSerializableUnpacker(copy.toValue(target), typeId),
        });
      },
      // Both engines' references lead to one `shared` object. Setting replaces its `current`, so
      // the next read on either side gets the new value.
      createSynchronizable(initial: Any) {
        const shared: Copy = {
          current: copyBehind(initial),
          toValue: (target) => target.__synchronizableUnpacker(refTo(target, shared)),
        };
        return refTo(engine, shared);
      },
      synchronizableGetDirty: (ref: Any) => host.nativeState.get(ref).current.toValue(engine),
      synchronizableGetBlocking: (ref: Any) => host.nativeState.get(ref).current.toValue(engine),
      synchronizableSetBlocking(ref: Any, value: Any) {
        host.nativeState.get(ref).current = copyBehind(value);
      },
      synchronizableLock() {},
      synchronizableUnlock() {},
      // The second engine is the host and holds the value; any other engine gets a guest that
      // refers back to it.
      createShareable(hostId: Any, initial: Any, initAtOnce: boolean, onHost: Any, onGuest: Any) {
        const [first, decorateHost, decorateGuest] = [initial, onHost, onGuest].map(copyBehind);
        // Made once, so each later arrival in the second engine finds the same held value.
        const held = once(() =>
          ui.__shareableHostUnpacker(first?.toValue(ui), decorateHost?.toValue(ui)),
        );
        const shared: Copy = {
          toValue: (target) =>
            target === ui
              ? held.toValue(ui)
              : target.__shareableGuestUnpacker(
                  hostId,
                  refTo(target, shared),
                  decorateGuest?.toValue(target),
                ),
        };
        // Otherwise the host's value is made when the second engine first receives it.
        if (initAtOnce) shared.toValue(ui);
        return refTo(engine, shared);
      },
    };
  }

  // ---- The globals of the second engine ------------------------------------------------------------
  const callOnMain = (work: Work, args: Any) =>
    host.setTimer(
      () => guardedOnMain(work)(...(args ? copyBehind(args).toValue(main) : [])),
      0,
      false,
    );
  Object.assign(ui, {
    global: ui,
    __RUNTIME_KIND: 2,
    _WORKLET: true,
    _LABEL: 'UI',
    _IS_FABRIC: true,
    __DEV__: false,
    __workletsModuleProxy: proxyFor(ui),
    performance: { now: host.now },
    // The frame's time comes from the same clock as `performance.now`, so animations can compare
    // the two.
    requestAnimationFrame: (work: Work) =>
      host.setTimer(() => guarded(() => work(host.now())), 16, false),
    // A new reference to the same copy, so the state stays shared.
    _createSerializableSynchronizable: (value: Any) => refTo(ui, host.nativeState.get(value)),
    _log: (value: Any) => host.log('info', String(value)),
    _toString: String,
    _beginSection() {},
    _endSection() {},
    // `ref` stands for a function of the main engine, of which only `call` is used. Missing
    // arguments mean a call with none.
    _scheduleRemoteFunctionOnJS: (ref: Any, args: Any) =>
      callOnMain(copyBehind(ref).call ?? (() => {}), args),
    _scheduleHostFunctionOnJS: callOnMain,
    _scheduleOnRuntime: (_runtime: Any, ref: Any) => schedule(ref),
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      host.setTimer(() => guarded(() => ui.__runTimeoutCallback(id)), delay, false),
  });
  // The second engine has the makers as globals too, such as `_createSerializableArray`.
  for (const [kind, make] of Object.entries(makersOf(ui))) ui[`_createSerializable${kind}`] = make;
  const folder = 'node_modules/react-native-worklets/Common/cpp/worklets/Resources';
  for (const name of UNPACKERS) {
    const file = readFileSync(join(projectDir, folder, `${name}.cpp`), 'utf8');
    // The script stands in a C++ raw string: `R"DELIMITER__(abc)DELIMITER__"` yields `abc`.
    const code = file.match(/R"DELIMITER__\(([\s\S]*)\)DELIMITER__"/)?.[1] ?? '';
    vm.runInContext(code, context, { filename: name });
  }

  return {
    proxy: proxyFor(main),
    // Can be called only after a script in the second engine has created
    // `_microtaskQueueFinalizers`, or the push throws.
    installReanimated() {
      Object.assign(ui, {
        _updateProps() {},
        _dispatchCommand: (_node: Any, name: string) => host.log('command', `animated ${name}`),
        _measure: () => null,
        _getAnimationTimestamp: host.now,
        _notifyAboutProgress() {},
        _notifyAboutEnd() {},
        _setGestureState() {},
        _obtainProp() {},
      });
      ui._microtaskQueueFinalizers.push(() => {});
    },
    // Parsed by the second engine's own `JSON`, so the event's objects belong to it. The handler
    // gets the time first, then the event.
    handleEvent: (handlerRef: Any, eventJson: string) =>
      guarded(() => copyBehind(handlerRef).toValue(ui)(host.now(), ui.JSON.parse(eventJson))),
  };
}
