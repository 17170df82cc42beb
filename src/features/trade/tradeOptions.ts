import type { TFunction } from 'i18next';
import { PLACE_ORDER_TYPE, STOP_TRIGGER_METHOD } from '@/config/constants/trading';
import { scaleSize } from '@/config/layout/scaleSize';

// What the controls of the trade screen offer.

export const orderTypes = (t: TFunction, isOptions = false) => [
  { key: PLACE_ORDER_TYPE.LIMIT, label: t('trade:orderType.limit'), order: 1 },
  { key: PLACE_ORDER_TYPE.MARKET, label: t('trade:orderType.market'), order: 2 },
  { key: PLACE_ORDER_TYPE.STOP_LIMIT, label: t('trade:orderType.stopLimit'), order: 3 },
  {
    key: PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT,
    label: t('trade:orderType.takeProfitLimit'),
    order: 6,
  },
  ...(isOptions
    ? []
    : [
        { key: PLACE_ORDER_TYPE.STOP_MARKET, label: t('trade:orderType.stopMarket'), order: 4 },
        { key: PLACE_ORDER_TYPE.TRAILING_STOP, label: t('trade:orderType.trailingStop'), order: 5 },
        {
          key: PLACE_ORDER_TYPE.TAKE_PROFIT_MARKET,
          label: t('trade:orderType.takeProfitMarket'),
          order: 7,
        },
      ]),
];

/** Prices that can trigger a stop. These labels are the same in every language. */
export const stopTriggerMethods = () => [
  { key: STOP_TRIGGER_METHOD.INDEX, label: 'Index' },
  { key: STOP_TRIGGER_METHOD.LAST, label: 'Last' },
  { key: STOP_TRIGGER_METHOD.MARK, label: 'Mark' },
];

export const buySellButtons = (t: TFunction) => [
  { id: '0', testID: 'buy-order', title: t('trade:buy') },
  { id: '1', testID: 'sell-order', title: t('trade:sell') },
];

export const tradeInfoTabs = (t: TFunction) => [
  {
    id: 'recent-trades',
    itemWidth: scaleSize(92),
    testID: 'recent-trades',
    title: t('trade:tradeInfoTabs.recentTrades'),
  },
  { id: 'info', itemWidth: scaleSize(42), testID: 'info', title: t('trade:tradeInfoTabs.info') },
];
