// What the client finds around it on phones, and the bare engine lacks.
const say = (...words) => print(words.map(String).join(' '));
globalThis.console ??= { debug: say, error: say, info: say, log: say, warn: say };
globalThis.performance ??= { now: Date.now };
globalThis.queueMicrotask ??= (work) => Promise.resolve().then(work);

// The engine's own timers know no delay: their work is next in turn.
const nextTurn = globalThis.setTimeout;
const running = new Set();
let lastTimer = 0;

function startTimer(work, ms, repeats) {
  const timer = ++lastTimer;
  let due = Date.now() + (ms || 0);
  running.add(timer);
  nextTurn(function look() {
    if (!running.has(timer)) return;
    if (Date.now() >= due) {
      if (repeats) due = Date.now() + ms;
      else running.delete(timer);
      work();
    }
    if (running.has(timer)) nextTurn(look);
  });
  return timer;
}
globalThis.setTimeout = (work, ms) => startTimer(work, ms, false);
globalThis.setInterval = (work, ms) => startTimer(work, ms, true);
globalThis.clearTimeout = (timer) => running.delete(timer);
globalThis.clearInterval = globalThis.clearTimeout;

function at(index) {
  return this[index < 0 ? this.length + index : index];
}
for (const { prototype } of [Array, String]) {
  if (!prototype.at) Object.defineProperty(prototype, 'at', { value: at });
}
