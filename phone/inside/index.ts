import type { Any, Work } from '../any';
import type { Host } from '../host';
import type { createWorklets } from '../worklets';
import { makeAnimations } from './animations';
import { makeAnswers } from './answers';
import { installEngine } from './engine';
import { installExpoModules } from './expoModules';
import { installNativeModules } from './nativeModules';
import { installNitroObjects } from './nitroObjects';
import type { Facts } from './phone';
import { installViews } from './views';

/** Runs in the phone's engine, before the client's script, and gives the way to use the phone. */
export function installNativeHalf(
  host: Host,
  factsJson: string,
  startSecondEngine: (main: Any, guardedOnMain: Work) => ReturnType<typeof createWorklets>,
) {
  const facts: Facts = JSON.parse(factsJson);
  const { half, onUnhandledRejection, scriptHasRun } = installEngine(host, facts);
  const views = installViews(half);
  const animations = makeAnimations(half, views, startSecondEngine);
  installExpoModules(half);
  const answers = makeAnswers(half, views, {
    installAnimations: () => animations.installAnimations(facts.animationFlags),
    installNitro: () => installNitroObjects(half),
    installWorklets: animations.installWorklets,
  });
  installNativeModules(half, answers);

  let window = 0;
  const registry = () => (globalThis as Any).RN$AppRegistry;
  return {
    ...views,
    emit: (name: string, json: string) => half.emit(name, JSON.parse(json)),
    onUnhandledRejection,
    scriptHasRun,
    openWindow: half.guarded(() => {
      window += 10;
      registry().runApplication('main', { rootTag: window, initialProps: {}, fabric: true }, 1);
      half.setInFront(true);
    }),
    /** The process goes on without a window, as after the user has swiped the app away. */
    closeWindow: half.guarded(() => {
      half.setInFront(false);
      (globalThis as Any).RN$stopSurface(window);
    }),
    setInFront: half.setInFront,
    /** The system wakes the app for one task, without a window. */
    startTask: half.guarded((name: string, json: string) => {
      half.openTasks += 1;
      half.wake();
      registry().startHeadlessTask(half.openTasks, name, JSON.parse(json));
    }),
  };
}

export type InstalledPhone = ReturnType<typeof installNativeHalf>;
