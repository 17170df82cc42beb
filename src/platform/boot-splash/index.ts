import type { BootSplash } from './contract';

/** As long as the transition that the page gives the class "leaving". */
const FADE_MS = 220;

/** In a browser the splash is an element of the page, there before any script has run. */
const findSplash = () => globalThis.document?.getElementById('boot-splash') ?? null;

export const bootSplash: BootSplash = {
  keep() {},
  isVisible: () => findSplash() !== null,
  hide({ fade }) {
    const splash = findSplash();
    if (!splash) return;
    // While it fades it counts as hidden already.
    splash.removeAttribute('id');
    splash.classList.add('leaving');
    setTimeout(() => splash.remove(), fade ? FADE_MS : 0);
  },
};
