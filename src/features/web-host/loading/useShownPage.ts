import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { WEB_VIEW_URL } from '@/config/environment/environment';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import type { LoadError, ServerError } from '@/platform/web-view/contract';
import { useWebView } from '@/shell/bridge/mainWebView';
import { lookAtPage, type PageContent } from '@/shell/bridge/pageScripts/lookAtPage';
import { webAppPathOf } from '@/shell/bridge/webAppOrigin';
import { wantedPage } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { reportLoadError, reportRendererCrash } from './reportWebViewFailure';

/** A server that keeps silent for so long counts as one that cannot be reached. */
const ANSWER_LIMIT_MS = 30_000;
const NO_ANSWER: LoadError = { code: -8, description: 'The page did not answer.' };

/** So long users look at it in all before a page that has not said that it works is looked at for them. */
const PATIENCE_MS = 10_000;
/** A page that comes to the front was a blank one just before. */
const COMES_WITHIN_MS = 2000;
const STILL_BLANK: LoadError = { code: -1, description: 'The page came without its script.' };

/** A page that brings down its renderer again so soon would do so for ever. */
const RECOVERY_MS = 10_000;
const LOST_AGAIN: LoadError = { code: -1, description: 'The page ended unexpectedly.' };

/** Plain file servers send the web application itself with this status. */
const NOT_FOUND = 404;

interface ShownPage {
  address: string;
  /** A new number puts a new web view in the place of the old one. */
  view: number;
  /**
   * A load that fails ends like any other: until then it is `failing`. The page `works` once it has said so or
   * can be used, until the user leaves it for a page of others or the server finds it no more.
   */
  load: 'loading' | 'ended' | 'works' | 'failing' | 'failed';
  /** What the server has answered with a bad status. */
  refusal?: { address: string; failure: LoadError };
  /** Stands in place of the page until something has come. */
  failure?: LoadError;
  /** It had no more than words or pictures when it was last looked at. */
  isIdle?: boolean;
  /** Nothing could be seen of the load before this one. */
  wasBlank?: boolean;
  /** When the system last ended the renderer. */
  lostAt?: number;
}

const loadedAfresh = (page: ShownPage): ShownPage => ({
  ...page,
  address: wantedPage() ?? WEB_VIEW_URL,
  view: page.view + 1,
  load: 'loading',
  refusal: undefined,
});

/** What comes in the place of a page that works has not shown yet that it does. */
const lookedAtAgain = (page: ShownPage): ShownPage =>
  page.load === 'works' ? { ...page, load: 'ended', refusal: undefined, isIdle: false } : page;

/** What the main web view is given to show, and what to show instead when nothing comes of it. */
export function useShownPage() {
  const [page, setPage] = useState<ShownPage>({ address: WEB_VIEW_URL, view: 0, load: 'loading' });
  const webView = useWebView();
  const isScreenInFront = useIsFocused();
  const isInFront = useIsAppFocused() && isScreenInFront;

  useEffect(() => {
    if (page.load !== 'loading') return;
    return onSilence(() => {
      setPage({ ...page, load: 'failed', failure: NO_ANSWER });
      reportLoadError(NO_ANSWER);
    });
  }, [page]);

  const seenMs = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: patience begins anew with each load
  useEffect(() => {
    seenMs.current = 0;
  }, [page]);
  useEffect(() => {
    if (page.load !== 'ended' || !isInFront) return;
    const cameAt = Date.now();
    // What covers a page has to go soon after something has come.
    const patienceMs = page.failure ? COMES_WITHIN_MS : PATIENCE_MS;
    const timer = setTimeout(
      () => {
        // Pages for payment and identity are nobody's business.
        if (!useWebViewStore.getState().isOnWebApplication) return;
        webView.current?.injectJavaScript(lookAtPage);
      },
      Math.max(patienceMs - seenMs.current, COMES_WITHIN_MS),
    );
    return () => {
      clearTimeout(timer);
      seenMs.current += Date.now() - cameAt;
    };
  }, [page, isInFront, webView]);

  /** The web application says so itself, whatever came before it. */
  const works = () =>
    setPage((now) =>
      now.load === 'works' ? now : { ...now, load: 'works', failure: undefined, wasBlank: false },
    );

  return {
    address: page.address,
    view: page.view,
    failure: page.failure,
    works,

    /** From a page of others, such as one for payment, it may come back without its script. */
    left() {
      setPage(lookedAtAgain);
    },

    /** Android reports a refusal before the start of its load, iOS after it. */
    loadStarted(address: string) {
      setPage((now) => {
        if (now.load !== 'failed' && now.refusal?.address === address) return now;
        const hasFailed = now.load === 'failing' || now.load === 'failed';
        if (hasFailed) return { ...now, load: 'loading', refusal: undefined };
        return now.refusal ? { ...now, refusal: undefined } : now;
      });
    },

    /** Now and then Android reports it twice. */
    loadEnded() {
      setPage((now) => {
        if (now.load === 'works') return now;
        if (now.load === 'failing') return { ...now, load: 'failed' };
        if (now.load === 'failed' && now.failure !== NO_ANSWER) return now;
        return { ...now, load: 'ended', failure: undefined, isIdle: false };
      });
    },

    /** The web view itself shows what came instead of the page. */
    failed() {
      setPage((now) => ({ ...now, load: 'failing', refusal: undefined, failure: undefined }));
    },

    /** What the server sends with such an answer is no page, except perhaps with a 404. */
    refused({ address, status }: ServerError) {
      if (webAppPathOf(address) === undefined) return;
      const failure = { code: status, description: `The server answered ${status}.` };
      const refusal = { address, failure };
      if (status === NOT_FOUND) return setPage((now) => ({ ...lookedAtAgain(now), refusal }));
      setPage((now) => ({ ...now, load: 'failing', refusal, failure }));
      reportLoadError(failure);
    },

    /** A blank page has no way out of its own, and iPhones have no back button. It may still come. */
    seen(content: PageContent) {
      if (page.load !== 'ended') return;
      if (content === 'controls') works();
      else if (content === 'words')
        setPage({ ...page, isIdle: true, failure: page.refusal?.failure });
      else if (page.wasBlank) setPage({ ...page, failure: STILL_BLANK });
      else setPage({ ...loadedAfresh(page), wasBlank: true });
    },

    /**
     * Whoever comes back to a page that has failed wants it, or another one, loaded afresh. So does who comes back
     * to a server's notice, or to a picture that was to stand there until the script came.
     */
    retry() {
      if (page.load === 'loading' || page.load === 'works') return;
      if (page.load !== 'ended' || page.failure || page.isIdle) setPage(loadedAfresh(page));
    },

    reload() {
      const address = `${WEB_VIEW_URL}?t=${Date.now()}`;
      useWebViewStore.getState().actions.setUri(address);
      setPage((now) => ({ ...now, address, load: 'loading' }));
    },

    /** The system also ends renderers of hidden pages, to have their memory. */
    rendererGone(report: { didCrash: boolean }) {
      if (report.didCrash) reportRendererCrash(report);
      useWebViewStore.getState().actions.rendererGone();

      const lostAt = Date.now();
      const isLostAgain = lostAt - (page.lostAt ?? 0) < RECOVERY_MS;
      if (isLostAgain) setPage({ ...page, load: 'failed', failure: LOST_AGAIN, lostAt });
      else setPage({ ...loadedAfresh(page), lostAt });
    },
  };
}

/** Slow is not silent: any progress of the load begins the wait anew. Returns the way to call it off. */
function onSilence(act: () => void) {
  let timer = setTimeout(act, ANSWER_LIMIT_MS);
  const stopListening = useWebViewStore.subscribe((now, before) => {
    if (now.progressValue === before.progressValue) return;
    clearTimeout(timer);
    timer = setTimeout(act, ANSWER_LIMIT_MS);
  });
  return () => {
    clearTimeout(timer);
    stopListening();
  };
}
