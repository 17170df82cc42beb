import { isFutures, isSpot } from '@/calculations/products/instruments';
import type { Product } from '@/calculations/records';
import { ProductState } from '@/config/constants/trading';
import { isNumber, isObject, isString } from '@/config/values/valueTests';
import { keepUnchanged } from '../cache/keepUnchanged';

// Every contract that the exchange has told of since the start. Nothing is ever removed: an expired
// contract may still stand in a position or an order. Only this file writes.
export const productByIdMap = new Map<number, Product>();
export const productIdBySymbolMap = new Map<string, number>();
/** Many contracts share an index; the one that came last stands for them. */
export const productIdBySpotIndexIdMap = new Map<number, number>();

/** Dated and perpetual futures, in the order in which they first appeared, as in the other lists. */
export const futuresProducts: Product[] = [];
export const spotProducts: Product[] = [];
export const futuresProductTags: string[] = ['all'];

/** Enters a whole list of the exchange. */
export function productsListed(products: readonly unknown[]) {
  const listed = new Set<number>();
  for (const received of products) {
    const product = enter(received);
    if (!product) continue;
    listed.add(product.id);
    if (isSpot(product.contract_type)) putInList(spotProducts, product);
  }
  if (listed.size > 0) expireUnlisted(listed);
}

/**
 * The exchange lists what can be traded: a contract that is missing after its settlement has expired.
 * Before it the list may only be older than the news of a fresh contract.
 */
function expireUnlisted(listed: ReadonlySet<number>) {
  const now = Date.now();
  for (const product of productByIdMap.values()) {
    const isSettled = Date.parse(product.settlement_time ?? '') <= now;
    if (isSettled && !listed.has(product.id) && product.state !== ProductState.EXPIRED) {
      keep({ ...product, state: ProductState.EXPIRED });
    }
  }
}

/** Enters one contract whose trading state changed. Lists of spot products wait for the next fetch. */
export function productChanged(product: unknown) {
  enter(product);
}

function enter(received: unknown): Product | undefined {
  if (!isProduct(received)) return undefined;
  const product = keepUnchanged(productByIdMap.get(received.id), received);

  keep(product);
  productIdBySymbolMap.set(product.symbol, product.id);
  if (product.spot_index_id !== undefined) {
    productIdBySpotIndexIdMap.set(product.spot_index_id, product.id);
  }
  if (isFutures(product.contract_type)) addTags(product);
  return product;
}

/** Puts the record in its own places, whatever stands for its symbol and its index. */
function keep(product: Product) {
  productByIdMap.set(product.id, product);
  if (isFutures(product.contract_type)) putInList(futuresProducts, product);
}

export const isProduct = (value: unknown): value is Product =>
  isObject(value) &&
  'id' in value &&
  isNumber(value.id) &&
  'symbol' in value &&
  isString(value.symbol);

function putInList(list: Product[], product: Product) {
  const position = list.findIndex(({ id }) => id === product.id);
  list[position === -1 ? list.length : position] = product;
}

function addTags({ ui_config, product_specs }: Product) {
  const isNew = textsOf(ui_config?.tags).some((tag) => /new/i.test(tag));
  for (const tag of [...(isNew ? ['new'] : []), ...textsOf(product_specs?.tags)]) {
    if (!futuresProductTags.includes(tag)) futuresProductTags.push(tag);
  }
}

const textsOf = (tags: unknown): string[] => (Array.isArray(tags) ? tags.filter(isString) : []);
