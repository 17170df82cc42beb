import { create } from 'zustand';
import { webAppPathOf } from './webAppOrigin';

export interface WebViewHeader {
  title: string;
  visible: boolean;
}

interface WebViewState {
  /** The native header over the main web view. */
  header: WebViewHeader;
  landingPageHeader: WebViewHeader;
  /** Until the main web view has loaded for the first time. */
  isWebViewLoading: boolean;
  /** 0 to 1. */
  progressValue: number;
  /** The page wants the back button to go back in its own history. */
  shouldWebViewHandleBack: boolean;
  /** The page has taken its own bars away. */
  isFullScreen: boolean;
  /** The page shows a dialog, which the back button must close. */
  closeModal: boolean;
  /** The page that the main web view showed last, other than pages that native screens replace. */
  uri: string | undefined;
  /** The address in the main web view, whatever stands there. */
  address: string | undefined;
  /** Links can lead the main web view to pages of others, which must not learn who the user is. */
  isOnWebApplication: boolean;
  /** Whether the page has said that it takes messages. */
  isPageReady: boolean;
  /** How many loads have ended. */
  loads: number;
  actions: WebViewActions;
}

interface WebViewActions {
  clearLandingPageHeader(): void;
  setCloseModal(closeModal: boolean): void;
  setHeader(header: WebViewHeader): void;
  /** What the web view itself reports: no page decides what counts as shown. */
  navigated(report: { url: string; loading: boolean }): void;
  loadEnded(): void;
  pageIsReady(): void;
  rendererGone(): void;
  setIsWebViewLoading(isLoading: boolean): void;
  setLandingPageHeader(header: WebViewHeader): void;
  setProgressValue(progress: number): void;
  setShouldWebViewHandleBack(shouldHandle: boolean): void;
  setUri(uri: string): void;
}

const NO_HEADER: WebViewHeader = { title: '', visible: false };

const NOTHING_LOADED: Omit<WebViewState, 'actions'> = {
  header: NO_HEADER,
  landingPageHeader: NO_HEADER,
  isWebViewLoading: true,
  progressValue: 0,
  shouldWebViewHandleBack: false,
  isFullScreen: false,
  closeModal: false,
  uri: undefined,
  address: undefined,
  isOnWebApplication: false,
  isPageReady: false,
  loads: 0,
};

/** What screens draw, or must know afresh, of the main web view. */
export const useWebViewStore = create<WebViewState>((set) => ({
  ...NOTHING_LOADED,

  actions: {
    clearLandingPageHeader: () => set({ landingPageHeader: NO_HEADER }),
    setCloseModal: (closeModal) => set({ closeModal }),
    setHeader: (header) => set({ header }),
    navigated: ({ url, loading }) =>
      set(({ isOnWebApplication, isPageReady }) => ({
        address: url,
        // While a page begins to load, the one before it may still be there.
        isOnWebApplication: webAppPathOf(url) !== undefined && (!loading || isOnWebApplication),
        isPageReady: isPageReady && !loading,
      })),
    loadEnded: () => set(({ loads }) => ({ loads: loads + 1 })),
    pageIsReady: () => set({ isPageReady: true }),
    rendererGone: () =>
      set({
        isOnWebApplication: false,
        isPageReady: false,
        // The lost page would answer the back button no more.
        shouldWebViewHandleBack: false,
        closeModal: false,
      }),
    setIsWebViewLoading: (isWebViewLoading) => set({ isWebViewLoading }),
    setLandingPageHeader: (landingPageHeader) => set({ landingPageHeader }),
    setProgressValue: (progressValue) => set({ progressValue }),
    setShouldWebViewHandleBack: (shouldWebViewHandleBack) => set({ shouldWebViewHandleBack }),
    setUri: (uri) => set({ uri }),
  },
}));
