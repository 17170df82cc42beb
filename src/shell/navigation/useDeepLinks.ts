import { useEffect } from 'react';
import { MAIN_STACK } from '@/config/names/routeNames';
import { links } from '@/platform/links';
import { readDeepLink } from './deepLinks';
import { openExternalLink } from './openExternalLink';
import { useAppNavigation } from './useAppNavigation';

let isInitialLinkOpened = false;

/**
 * On Android a link can open a new window of a client that still runs. That window has an initial link
 * of its own.
 */
export function expectInitialLink() {
  isInitialLinkOpened = false;
}

/** Follows the link that opened the client's window, once, and every link that reaches it while it runs. */
export function useDeepLinks() {
  const { navigate } = useAppNavigation();

  useEffect(() => {
    const open = (link: string) => {
      const target = readDeepLink(link);
      if (target?.opens === 'browser') openExternalLink(target.address);
      else if (target) navigate(MAIN_STACK.WEBVIEW, target.appUrl ? { appUrl: target.appUrl } : {});
    };

    if (!isInitialLinkOpened) {
      isInitialLinkOpened = true;
      links.readInitial().then((link) => link && open(link));
    }
    return links.subscribe(open);
  }, [navigate]);
}
