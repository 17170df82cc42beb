/*
 * Puts into the global object what the script expects there before it runs: error hooks, timers, a
 * text encoder and a task scheduler. It also builds the native half, through which other modules
 * report failures, send events and wake the app. Work from the script is wrapped by guarded before
 * the host's timers call it. Timers that come due while the app sleeps are held back until wake.
 * The caller must call scriptHasRun once the script has run, since errors are handled differently
 * from then on.
 */
import type { Any, Work } from '../any';
import type { Host } from '../host';
import { type Facts, type NativeHalf, stateOf } from './phone';

const engine: Any = globalThis;
/**
 * A property defined with a value alone can be neither overwritten nor deleted, so the script
 * cannot put its own in place.
 */
const readOnly = (name: string, value: unknown) => Object.defineProperty(engine, name, { value });

/** How long a task of each priority may wait. */
const PATIENCE_MS = [0, -1, 250, 5000, 10_000, 1e9];
const NORMAL = 3;

/** What the engine and React Native's C++ put into the global object before the script runs. */
export function installEngine(host: Host, facts: Facts) {
  let isReady = false;
  /** Timers that were due while the app slept. They run when it wakes. */
  const overdue = new Map<number, Work>();
  // Factories that the script registers by name. Until RCTDeviceEventEmitter is among them, emit
  // drops its events without an error.
  const callableModules: Record<string, () => Any> = {};
  const onRejection: { onUnhandled?(id: number, error: unknown): void } = {};

  const half: NativeHalf = {
    host,
    facts,
    isInFront: facts.isOpened,
    openTasks: 0,
    fail: (error, isFatal) => host.fail(`${isFatal ? 'FATAL ' : ''}${error?.stack ?? error}`),
    // Turns a throw into a report and returns undefined. The report goes to the script's
    // ErrorUtils once that exists, and before that straight to the host as fatal.
    guarded:
      (work) =>
      (...args) => {
        try {
          return work(...args);
        } catch (error) {
          if (engine.ErrorUtils) engine.ErrorUtils.reportFatalError(error);
          else half.fail(error, true);
        }
      },
    later: (work, ms = 0) => host.setTimer(half.guarded(work), ms, false),
    emit: (name, body) =>
      half.guarded(() => callableModules.RCTDeviceEventEmitter?.().emit(name, body))(),
    setInFront(isInFront) {
      // Being told the same state twice must not send the event again. On a real change the script
      // hears of it before its overdue timers run.
      if (half.isInFront === isInFront) return;
      half.isInFront = isInFront;
      half.emit('appStateDidChange', stateOf(half));
      if (isInFront) half.wake();
    },
    wake() {
      // Each entry is removed before it runs, so it cannot run twice. If one timer clears a later
      // one, that one is skipped, because a Map's iteration leaves out entries deleted before it
      // reaches them.
      for (const [id, run] of overdue) {
        overdue.delete(id);
        run();
      }
    },
  };
  const { guarded } = half;
  /** Android runs the script's timers only while the app is in front or works on a task. */
  const isAwake = () => half.isInFront || half.openTasks > 0;

  // ---- Errors ------------------------------------------------------------------------------------
  readOnly('RN$isRuntimeReady', () => isReady);
  // True tells the caller that the error has been dealt with. That holds until the script has run
  // to its end; afterwards the answer is false and the script's own handling takes over.
  readOnly('RN$handleException', (error: Any, isFatal: boolean) => {
    if (!isReady) half.fail(error, isFatal);
    return !isReady;
  });
  readOnly('RN$useAlwaysAvailableJSErrorHandling', false);
  readOnly('RN$hasHandledFatalException', () => false);
  for (const name of [
    'notifyOfFatalException',
    'inExceptionHandler',
    'registerExceptionListener',
  ]) {
    readOnly(`RN$${name}`, () => undefined);
  }
  /** A call of it is written into the script's module loader, which keeps such errors to itself. */
  engine.__moduleFailed = (error: Any) =>
    half.fail(`A module failed while it loaded: ${error?.stack ?? error}`);

  // Many promises end in an empty handler. A call of what does not exist is a fault all the same.
  const { then } = Promise.prototype;
  // Looks at the error before the handler can swallow it. Without a handler the error is thrown
  // on, so the promise stays rejected as it would with the built-in method.
  Promise.prototype.catch = function (handler) {
    return then.call(this, undefined, (error) => {
      if (/ is not a function$/.test(error?.message)) half.fail(error);
      if (typeof handler === 'function') return handler(error);
      throw error;
    });
  };

  // ---- The engine --------------------------------------------------------------------------------
  engine.global = engine;
  readOnly('RN$Bridgeless', true);
  engine.HermesInternal = {
    hasPromise: () => true,
    enablePromiseRejectionTracker: (tracker: object) => Object.assign(onRejection, tracker),
    getRuntimeProperties: () => ({}),
  };
  engine.TextEncoder = class {
    encoding = 'utf-8';
    encode(text = '') {
      // encodeURIComponent writes UTF-8 as percent escapes, and unescape makes one letter of each,
      // so every letter code is one byte. The letter é becomes %C3%A9 and then the bytes 195 and
      // 169.
      const bytes = unescape(encodeURIComponent(text));
      return Uint8Array.from(bytes, (letter) => letter.charCodeAt(0));
    }
  };
  engine.nativePerformanceNow = () => host.now();
  engine.nativeLoggingHook = (text: string, level: number) =>
    host.log(['debug', 'info', 'warn', 'error'][level] ?? 'info', text);
  readOnly('RN$registerCallableModule', (name: string, factory: () => Any) => {
    callableModules[name] = factory;
  });

  // ---- Timers and tasks --------------------------------------------------------------------------
  function startTimer(work: Work, ms: number, repeats = false) {
    const run = guarded(work);
    // Whether the app is awake is asked when the timer fires, not when it is set. The id is the
    // key in overdue, so an interval that fires five times during sleep runs once on waking.
    const id = host.setTimer(() => (isAwake() ? run() : overdue.set(id, run)), ms, repeats);
    return id;
  }
  engine.setTimeout = (work: Work, ms: number, ...args: Any[]) =>
    startTimer(() => work(...args), Number(ms) || 0);
  engine.setInterval = (work: Work, ms: number, ...args: Any[]) =>
    startTimer(() => work(...args), Number(ms) || 0, true);
  engine.requestAnimationFrame = (work: Work) => startTimer(() => work(host.now()), 16);
  for (const name of ['clearTimeout', 'clearInterval', 'cancelAnimationFrame']) {
    engine[name] = (id: number) => {
      host.clearTimer(id);
      // A timer that fired during sleep is out of the host's hands. Without this line it would
      // still run on waking although the script has cleared it.
      overdue.delete(id);
    };
  }
  engine.nativeRuntimeScheduler = createScheduler(half);

  return {
    half,
    onUnhandledRejection(error: unknown) {
      onRejection.onUnhandled?.(0, error);
    },
    scriptHasRun() {
      isReady = true;
    },
  };
}

/**
 * A null callback marks a task that is cancelled or has been taken up; it may still stand in the
 * queue.
 */
interface Task {
  priority: number;
  callback: Work | null;
  expires: number;
}

function createScheduler({ host, guarded, later }: NativeHalf) {
  const tasks: Task[] = [];
  let priority = NORMAL;

  // Runs one task at most. Each scheduled task brings one timer of its own, so a cancelled task
  // simply uses up its turn.
  function runNextTask() {
    const task = tasks.shift();
    if (!task?.callback) return;
    const { callback } = task;
    task.callback = null;
    priority = task.priority;
    // The callback learns whether its time has run out. If it throws, guarded returns undefined,
    // so the priority is still set back and the task counts as finished.
    const rest = guarded(callback)(task.expires <= host.now());
    priority = NORMAL;
    if (typeof rest !== 'function') return;
    // A returned function is the rest of the same task. It goes back to the front of the queue and
    // gets a new timer, so other timers can run in between.
    task.callback = rest;
    tasks.unshift(task);
    later(runNextTask);
  }

  return {
    unstable_scheduleCallback(taskPriority: number, callback: Work) {
      const expires = host.now() + (PATIENCE_MS[taskPriority] ?? 0);
      const task: Task = { priority: taskPriority, callback, expires };
      // Keeps the queue sorted by expiry. At time 1000 a task of priority 3 expires at 6000 and
      // one of priority 2 at 1250, so the second goes first. Tasks that expire together keep their
      // order of arrival.
      const place = tasks.findIndex((other) => other.expires > task.expires);
      tasks.splice(place < 0 ? tasks.length : place, 0, task);
      // Uses the host's timer directly and not startTimer, so scheduled tasks run even while the
      // app sleeps.
      later(runNextTask);
      return task;
    },
    unstable_cancelCallback(task: Task) {
      // The task stays in the queue, and runNextTask passes over it when its turn comes.
      task.callback = null;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => host.now(),
    unstable_getCurrentPriorityLevel: () => priority,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: NORMAL,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}
