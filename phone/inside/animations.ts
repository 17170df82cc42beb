/*
 * Connects the script's engine to a second engine that runs worklets, and passes view events on to
 * the handlers registered there. installWorklets has to come first, because it starts the second
 * engine that installAnimations and the event listener use. One counter gives out the numbers for
 * handlers and for other calls of the Reanimated proxy.
 */
import type { Any, Work } from '../any';
import type { createWorklets } from '../worklets';
import type { NativeHalf } from './phone';
import type { Views } from './views';

/** Worklets and Reanimated in the script's engine. The second one is in `worklets.ts`. */
export function makeAnimations(
  { guarded }: NativeHalf,
  views: Views,
  startSecondEngine: (main: Any, guardedOnMain: Work) => ReturnType<typeof createWorklets>,
) {
  const engine: Any = globalThis;
  const listeners: Record<number, { handler: Any; name: string; emitter: number }> = {};
  let worklets: ReturnType<typeof createWorklets>;
  let next = 1;

  views.listen((tag, event, payload) => {
    for (const { handler, name, emitter } of Object.values(listeners)) {
      // An emitter of -1 hears the event from every view, any other number only from the view with
      // that tag. An event onScroll from view 7 reaches the handler under the name 7onScroll.
      if (name !== event || (emitter !== -1 && emitter !== tag)) continue;
      worklets.handleEvent(handler, JSON.stringify({ ...payload, eventName: `${tag}${event}` }));
    }
  });

  return {
    installWorklets() {
      Object.assign(engine, { __RUNTIME_KIND: 1, _WORKLET: false, _IS_FABRIC: true });
      worklets = startSecondEngine(engine, guarded);
      engine.__workletsModuleProxy = worklets.proxy;
      return true;
    },
    installAnimations(flags: Record<string, Any>) {
      worklets.installReanimated();
      const answers: Record<string, Work> = {
        registerEventHandler(handler: Any, name: string, emitter: number) {
          listeners[next] = { handler, name, emitter };
          return next++;
        },
        unregisterEventHandler: (id: number) => delete listeners[id],
        getStaticFeatureFlag: (name: string) => flags[name] ?? false,
        getSettledUpdates: () => [],
      };
      engine.__reanimatedModuleProxy = new Proxy(answers, {
        // A method without an entry above still gives a function, and each call of it returns a
        // fresh number, so callers that expect an id get one that is not in use.
        get: (own, name: string) => own[name] ?? (() => next++),
      });
      engine._REANIMATED_IS_REDUCED_MOTION = false;
      return true;
    },
  };
}
