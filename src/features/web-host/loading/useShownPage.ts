import { useCallback, useEffect, useRef, useState } from 'react';
import { WEB_VIEW_URL } from '@/config/environment/environment';
import type { LoadError, ServerError } from '@/platform/web-view/contract';
import { webAppPathOf } from '@/shell/bridge/webAppOrigin';
import { wantedPage } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { reportLoadError, reportRendererCrash } from './reportWebViewFailure';

/** A server that keeps silent for so long counts as one that cannot be reached. */
const ANSWER_LIMIT_MS = 30_000;
const NO_ANSWER: LoadError = { code: -8, description: 'The page did not answer.' };

/** The web application says that it works, now and then a little after the end of its load. */
const MUTE_AFTER_MS = 2000;
const STILL_MUTE: LoadError = { code: -1, description: 'The page came without its script.' };

/** A page that brings down its renderer again so soon would do so for ever. */
const RECOVERY_MS = 10_000;
const LOST_AGAIN: LoadError = { code: -1, description: 'The page ended unexpectedly.' };

/**
 * What the main web view is given to show, and what to show instead when nothing comes of it.
 * `endWaiting` is called when a page has not answered.
 */
export function useShownPage(endWaiting: () => void) {
  /** A new `view` number puts a new web view in the place of the old one. */
  const [shown, setShown] = useState({ address: WEB_VIEW_URL, view: 0 });
  const [failure, setFailure] = useState<LoadError>();
  const refusal = useRef<{ address: string; hasLoadEnded: boolean }>(undefined);
  const hasLoadError = useRef(false);
  const lostAt = useRef(Number.NEGATIVE_INFINITY);
  const load = useRef<{ endedAt?: number; hasWorked?: boolean }>({});
  const wasMute = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const muteTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stopWaiting = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = undefined;
  }, []);

  const waitForAnswer = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setFailure(NO_ANSWER);
      reportLoadError(NO_ANSWER);
      endWaiting();
    }, ANSWER_LIMIT_MS);
  }, [endWaiting]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that is asked for must answer
  useEffect(() => {
    load.current = {};
    waitForAnswer();
    return () => {
      clearTimeout(timer.current);
      clearTimeout(muteTimer.current);
    };
  }, [shown, waitForAnswer]);

  const loadAfresh = useCallback(
    () => setShown(({ view }) => ({ address: wantedPage() ?? WEB_VIEW_URL, view: view + 1 })),
    [],
  );

  const whenMute = useCallback((react: () => void) => {
    const { endedAt } = load.current;
    // Pages for payment and identity never say a word.
    const isMute = () => !load.current.hasWorked && useWebViewStore.getState().isOnWebApplication;
    if (endedAt === undefined) return;
    clearTimeout(muteTimer.current);
    const wait = endedAt + MUTE_AFTER_MS - Date.now();
    muteTimer.current = setTimeout(() => isMute() && react(), wait);
  }, []);

  return {
    ...shown,
    failure,

    /** Slow is not silent. */
    progressed: useCallback(() => {
      if (timer.current !== undefined) waitForAnswer();
    }, [waitForAnswer]),

    /** Android reports a refusal before the start of its load, iOS after it. */
    loadStarted: useCallback((address: string) => {
      hasLoadError.current = false;
      // Phones also call it a start when the web application moves on by itself, which goes on working.
      if (webAppPathOf(address) === undefined) load.current = {};
      const isOfThisLoad = refusal.current?.address === address && !refusal.current.hasLoadEnded;
      if (!isOfThisLoad) refusal.current = undefined;
    }, []),

    /** The web view itself shows what came instead of the page. */
    failed: useCallback(() => {
      hasLoadError.current = true;
    }, []),

    /**
     * Whoever comes back to a page that has failed wants it, or another one, loaded afresh. So does who
     * finds the web application mute: its script did not come, or nothing of it did.
     */
    retry() {
      const isOnItsWay = timer.current !== undefined;
      if (isOnItsWay) return;
      if (failure || hasLoadError.current) loadAfresh();
      else {
        whenMute(() => {
          wasMute.current = true;
          loadAfresh();
        });
      }
    },

    /** What the server sends with such an answer is no page, though its load ends like that of one. */
    refused: useCallback(({ address, status }: ServerError) => {
      if (webAppPathOf(address) === undefined) return;
      const error = { code: status, description: `The server answered ${status}.` };
      refusal.current = { address, hasLoadEnded: false };
      setFailure(error);
      reportLoadError(error);
    }, []),

    loadEnded: useCallback(() => {
      stopWaiting();
      load.current.endedAt = Date.now();
      if (refusal.current) refusal.current.hasLoadEnded = true;
      else setFailure(undefined);
      // A blank page has no way out of its own, and iPhones have no back button.
      if (wasMute.current) whenMute(() => setFailure(STILL_MUTE));
    }, [stopWaiting, whenMute]),

    /** The web application says so itself, whatever came before it. */
    works: useCallback(() => {
      stopWaiting();
      load.current.hasWorked = true;
      wasMute.current = false;
      refusal.current = undefined;
      setFailure(undefined);
    }, [stopWaiting]),

    reload: useCallback(() => {
      const address = `${WEB_VIEW_URL}?t=${Date.now()}`;
      useWebViewStore.getState().actions.setUri(address);
      setShown(({ view }) => ({ address, view }));
    }, []),

    /** The system also ends renderers of hidden pages, to have their memory. */
    rendererGone(report: { didCrash: boolean }) {
      if (report.didCrash) reportRendererCrash(report);
      useWebViewStore.getState().actions.rendererGone();

      const isLostAgain = Date.now() - lostAt.current < RECOVERY_MS;
      lostAt.current = Date.now();
      if (!isLostAgain) return loadAfresh();
      stopWaiting();
      setFailure(LOST_AGAIN);
    },
  };
}
