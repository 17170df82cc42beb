import { numberCommaSeparator } from '@/calculations/format/numberFormat';
import {
  convertExponentialToDecimal,
  decimalMultiplication,
} from '@/calculations/format/precision';
import { isMissing, type Numeric } from '@/calculations/numeric';
import type { Product, ProductSpecs } from '@/calculations/records';
import { TradingStatus } from '@/config/constants/trading';
import {
  futuresProducts,
  futuresProductTags,
  productByIdMap,
  productIdBySpotIndexIdMap,
  productIdBySymbolMap,
  spotProducts,
} from './productCatalogue';

type Id = number | null | undefined;
type AssetIdField = 'underlying_asset_id' | 'quoting_asset_id' | 'settling_asset_id';

const productOf = (id: Id): Product | undefined => productByIdMap.get(id ?? Number.NaN);
const idOfSymbol = (symbol: string | null | undefined) => productIdBySymbolMap.get(symbol ?? '');

const decimalOf = (value: Numeric | null | undefined): number | undefined =>
  isMissing(value) ? undefined : Number(value);

const getTickSize = (id: Id) => productOf(id)?.tick_size;

function getPositionSizeLimitById(id: Id, isFormatted?: false): number | undefined;
function getPositionSizeLimitById(id: Id, isFormatted: true): string | undefined;
function getPositionSizeLimitById(id: Id, isFormatted = false) {
  const limit = productOf(id)?.position_size_limit;
  if (!isFormatted) return limit;
  return isMissing(limit) ? undefined : numberCommaSeparator(limit);
}

/** Looks contracts up as the catalogue stands now. What it lacks reads as undefined. */
export const productsSelector = {
  get defaultProduct() {
    return productOf(idOfSymbol('BTCUSD') ?? idOfSymbol('BTCUSDT'));
  },
  futuresProducts: futuresProducts as readonly Product[],
  spotProducts: spotProducts as readonly Product[],
  futuresProductTags: futuresProductTags as readonly string[],

  getProductById: productOf,
  getProductIdBySymbol: idOfSymbol,
  getProductBySpotIndexId: (spotIndexId: Id) =>
    productOf(productIdBySpotIndexIdMap.get(spotIndexId ?? Number.NaN)),

  getAssetIdByProductId: (id: Id, field: AssetIdField) => productOf(id)?.[field],
  getCommissionRatesByProductId: (id: Id) => ({
    maker_commission_rate: productOf(id)?.maker_commission_rate,
    taker_commission_rate: productOf(id)?.taker_commission_rate,
  }),
  getContractCurrencyById: (id: Id) => productOf(id)?.contract_unit_currency,
  getContractValueById: (id: Id) => productOf(id)?.contract_value,
  /** Margins are in percent of the notional. */
  getInitialMarginById: (id: Id) => decimalOf(productOf(id)?.initial_margin),
  getInitialMarginScalingFactorById: (id: Id) =>
    decimalOf(productOf(id)?.initial_margin_scaling_factor),
  getMaintenanceMarginById: (id: Id) => decimalOf(productOf(id)?.maintenance_margin),
  getMaxLeverageById(id: Id) {
    const margin = decimalOf(productOf(id)?.initial_margin);
    return margin ? Math.trunc(100 / margin) : undefined;
  },
  /** As received. Some callers pass a second argument, which changes nothing. */
  getMaxLeverageNotional: (id: Id, _isLeverage?: boolean) => productOf(id)?.max_leverage_notional,
  getNotionalTypeById: (id: Id) => productOf(id)?.notional_type,
  /** The largest position in units of the contract's currency. */
  getPositionLimitById(id: Id) {
    const { contract_value, position_size_limit } = productOf(id) ?? {};
    if (isMissing(contract_value) || isMissing(position_size_limit)) return undefined;
    return decimalMultiplication(contract_value, position_size_limit);
  },
  /** The largest position in contracts, on request as text with commas. */
  getPositionSizeLimitById,
  getProductContractType: (id: Id) => productOf(id)?.contract_type,
  getProductImpactSizeById: (id: Id) => productOf(id)?.impact_size,
  getProductPriceClubbingValues(id: Id): string[] {
    const values: unknown = productOf(id)?.ui_config?.price_clubbing_values;
    return Array.isArray(values) ? values.map(convertExponentialToDecimal) : [];
  },
  getProductShortDescriptionById: (id: Id) => productOf(id)?.short_description ?? '',
  getProductSpecByProductId: <Key extends keyof ProductSpecs>(id: Id, key: Key) =>
    productOf(id)?.product_specs?.[key],
  getProductSymbolById: (id: Id) => productOf(id)?.symbol,
  getProductTickSize: getTickSize,
  getTickSize,
  getProductTradingStatus: (id: Id) => productOf(id)?.trading_status,
  getSettlementTimeById: (id: Id) => productOf(id)?.settlement_time,
  getSpotIndexId: (id: Id) => productOf(id)?.spot_index_id,
  isProductOperational: (id: Id) => productOf(id)?.trading_status === TradingStatus.OPERATIONAL,
};

/** Does not subscribe: a component sees new contracts when it next draws. */
export const useProductsSelector = () => productsSelector;
