import { routesWithHeader } from '@/config/shell/headerTitles';
import { isExchangeAddress } from '@/config/web-app/exchangeSites';
import { isWebAppAddress } from '@/shell/bridge/webAppOrigin';
import type { WebViewHeader } from '@/shell/bridge/webViewStore';

const isStrategyBuilder = (address: string) => address.includes('optionsdesk?underlying=');
const STRATEGY_BUILDER = 'Strategy Builder';

/** Own keys alone: "constructor" is a part of an address like any other. */
const titleOf = (key: string | undefined) =>
  key !== undefined && Object.hasOwn(routesWithHeader, key) ? routesWithHeader[key] : undefined;

const firstTitle = (keys: readonly (string | undefined)[]) =>
  keys.map(titleOf).find((title) => title !== undefined);

const isOfWebApplication = (part: string | undefined) => part?.includes('app') ?? false;

/** Over a page of others the header always stands. It has a title only where the whole address is known. */
export const outsideHeader = (address: string): WebViewHeader | undefined =>
  URL.canParse(address) && !isExchangeAddress(new URL(address)) && !isWebAppAddress(address)
    ? { title: titleOf(address) ?? '', visible: true }
    : undefined;

/** For an address that the page gave itself: a path, or a whole address that it leads to. */
export function headerAfterHistoryChange(address = ''): WebViewHeader {
  const parts = address.split('/').slice(1, 4);
  const title = firstTitle(parts);
  return {
    title: isStrategyBuilder(address) ? STRATEGY_BUILDER : (title ?? ''),
    visible: !isOfWebApplication(parts[0]) || title !== undefined,
  };
}

/** For an address that a web view reports; false keeps the present header. */
export function getWebViewHeader({
  url,
  isLoading,
}: {
  url: string;
  isLoading: boolean;
}): WebViewHeader | false {
  const outside = outsideHeader(url);
  if (outside) return outside;
  const loading = isLoading && URL.canParse(url) && headerOfLoadingPage(url);
  if (loading) return loading;
  if (isStrategyBuilder(url)) return { title: STRATEGY_BUILDER, visible: true };
  if (url.split('/').includes('markets')) return { title: '', visible: false };
  return false;
}

function headerOfLoadingPage(address: string): WebViewHeader {
  const { pathname, searchParams } = new URL(address);
  const parts = pathname.split('/').slice(1, 4);

  const isOffer =
    searchParams.get('utm_medium') === 'banner' &&
    searchParams.get('utm_campaign') !== '100apy_card';
  if (isOffer) {
    const visible = !isOfWebApplication(parts[0]) || firstTitle(parts) !== undefined;
    return { title: 'Offers & Promotions', visible };
  }

  const title = firstTitle([pathname, address, ...parts]) ?? '';
  return {
    title: isStrategyBuilder(address) ? STRATEGY_BUILDER : title,
    visible: !isOfWebApplication(parts[0]) || title !== '',
  };
}
