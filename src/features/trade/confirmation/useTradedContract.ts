/*
 * Gathers the contract on the trade screen into one object for the estimates. The trade store
 * gives its identity, and that id leads to the product's terms and to its three assets. Each asset
 * gets a symbol and precisions with defaults filled in, so these fields can be used without
 * checks.
 */
import { defaultTo } from '@/calculations/numeric';
import { assetPrecision } from '@/calculations/products/productSymbols';
import { DEFAULT_PRECISION } from '@/config/constants/trading';
import { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';

/** What the estimates need to know of the contract on the screen. */
export function useTradedContract() {
  // An id of 0 stands for no contract chosen yet; the lookups below still run with it.
  const productId = useTradeStore((state) => state.productId) ?? 0;
  const contractType = useTradeStore((state) => state.contractType);
  const symbol = useTradeStore((state) => state.symbol);
  const currencies = useProductSymbolPrecisionCurrencySelector(productId);
  const product = useProductsSelector().getProductById(productId);

  // The role is the start of the key: "settling" reads settlingAssetSymbol,
  // settlingAssetMinPrecision and settlingAssetPrecision.
  const assetOf = (role: 'underlying' | 'quoting' | 'settling') => {
    const assetSymbol = currencies[`${role}AssetSymbol`];
    const minPrecision = defaultTo(currencies[`${role}AssetMinPrecision`], DEFAULT_PRECISION);
    const precision = assetPrecision({
      symbol: assetSymbol,
      minimum_precision: minPrecision,
      precision: defaultTo(currencies[`${role}AssetPrecision`], DEFAULT_PRECISION),
    });
    return { symbol: assetSymbol ?? '', minPrecision, precision: precision ?? DEFAULT_PRECISION };
  };

  // Until the product is found, the fields taken from it are undefined, so whoever uses them has
  // to allow for that.
  return {
    productId,
    contractType,
    symbol,
    /** The contract's unit. */
    contractCurrency: product?.contract_unit_currency,
    impactSize: product?.impact_size,
    notionalType: product?.notional_type,
    contractValue: product?.contract_value,
    tickSize: product?.tick_size,
    maintenanceMargin: product?.maintenance_margin,
    productSpecImCashFlow: product?.product_specs?.im_cash_flow_factor,
    productSpecLegs: product?.product_specs?.legs,
    underlying: assetOf('underlying'),
    quoting: assetOf('quoting'),
    settling: assetOf('settling'),
  };
}

/**
 * Derived from the hook, so a field added there is part of the type at once. useOrderMargin
 * spreads the whole object into its margin calculation, so renaming a field here also changes what
 * that calculation receives.
 */
export type TradedContract = ReturnType<typeof useTradedContract>;
