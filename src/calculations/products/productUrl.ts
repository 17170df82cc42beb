/*
 * Builds a trade page address by choosing the section from the contract type and appending asset
 * and product.
 */
import { routes } from '@/config/web-app/routes';
import { isFutures, isMoveOption, isOptions } from './instruments';

/** The product's trade page in the web application. */
export function getProductUrlByContractType(
  contractType: string,
  assetSymbol: string,
  productSymbol: string,
): string {
  return `${tradePage(contractType)}/${assetSymbol}/${productSymbol}`;
}

function tradePage(contractType: string): string {
  // Must precede the options check, since `isOptions` is true for MOVE contracts as well.
  if (isMoveOption(contractType)) return routes.move_options.trade;
  if (isOptions(contractType)) return routes.options.trade;
  if (isFutures(contractType)) return routes.futures.trade;
  // Other types name their own section, as in spot/trade.
  return `${routes.default}${contractType}/trade`;
}
