import type { TFunction } from 'i18next';
import { scaleSize } from '@/config/layout/scaleSize';

/** The tags by which futures can be chosen, in their order, with the widths of their chips. */
const TAG_WIDTHS = {
  all: 35,
  new: 46,
  layer_1: 60,
  smart_contracts: 108,
  sol_ecosystem: 116,
  layer_1and2: 80,
  metaverse: 70,
  meme: 52,
  defi: 45,
  ai: 30,
  rawa: 48,
  layer_2: 60,
  gaming: 64,
  layer_0: 60,
  l3: 35,
  nft: 38,
};

/** The chips for those of the given tags that the client knows. */
export const FUTURES_TABS = (t: TFunction, keys: readonly string[]) =>
  Object.entries(TAG_WIDTHS)
    .filter(([key]) => keys.includes(key))
    .map(([key, width]) => ({
      key,
      value: t(`markets:tags.${key}`),
      itemWidth: scaleSize(width),
    }));
