/*
 * Turns a contract into the snake_case product entry that clients read. productRecord copies the
 * plain fields, passes prices, rates and margins through decimalText, and leaves to unitOf and
 * specsOf what depends on the kind of contract. Nothing is kept between calls.
 */
import { assetBySymbol } from '../world/assets';
import { type Contract, SPOT_ORDER_VALUE } from '../world/contract';
import { decimalText, rounded } from '../world/decimal';
import { type Market, underlyingOf } from '../world/market';
import { isoTime } from '../world/times';

export function productRecord(market: Market, contract: Contract) {
  // Needed only for the index id: a contract quoted in INR points at the INR index of its
  // underlying, any other at the USD index.
  const underlying = underlyingOf(market, contract.underlying);
  // The optional settlesAt and strike are compared with undefined below, so a value of 0 would
  // still be written out.
  const { settlesAt, strike, tickSize } = contract;
  return {
    id: contract.id,
    symbol: contract.symbol,
    contract_type: contract.type,
    notional_type: contract.inverse ? 'inverse' : 'vanilla',
    state: contract.state,
    trading_status: contract.tradingStatus,
    short_description: contract.description,
    contract_value: decimalText(contract.contractValue),
    contract_unit_currency: unitOf(contract),
    tick_size: decimalText(tickSize),
    underlying_asset_id: assetBySymbol(contract.underlying).id,
    quoting_asset_id: assetBySymbol(contract.quoting).id,
    settling_asset_id: assetBySymbol(contract.settling).id,
    spot_index_id: contract.quoting === 'INR' ? underlying.inrIndexId : underlying.usdIndexId,
    settlement_time: settlesAt === undefined ? undefined : isoTime(settlesAt),
    strike_price: strike === undefined ? undefined : decimalText(strike),
    initial_margin: decimalText(contract.initialMargin),
    maintenance_margin: decimalText(contract.maintenanceMargin),
    initial_margin_scaling_factor: decimalText(contract.marginScaling),
    max_leverage_notional: decimalText(contract.maxLeverageNotional),
    position_size_limit: contract.sizeLimit,
    impact_size: contract.impactSize,
    maker_commission_rate: decimalText(contract.makerRate),
    taker_commission_rate: decimalText(contract.takerRate),
    product_specs: { tags: contract.tags, ...specsOf(contract) },
    ui_config: {
      tags: contract.isNew ? ['new'] : [],
      price_clubbing_values: [tickSize, rounded(tickSize * 2), rounded(tickSize * 10)],
    },
  };
}

export function unitOf(contract: Contract): string {
  // An inverse contract on BTC quoted in USD is counted in 'USD', a vanilla one in 'BTC'.
  return contract.inverse ? contract.quoting : contract.underlying;
}

/**
 * The result is spread after the contract's tags, so a key named tags in here would replace them.
 */
function specsOf({ type, legs }: Contract) {
  switch (type) {
    case 'spot':
      return { min_order_size: SPOT_ORDER_VALUE.least, max_order_size: SPOT_ORDER_VALUE.most };
    case 'interest_rate_swaps':
      return { floating_rate_min: '-50', floating_rate_max: '50' };
    case 'options_combos':
      return {
        im_cash_flow_factor: '1',
        legs: legs?.map(({ side, strike }) => ({ side, strike_price: decimalText(strike) })),
      };
    // Other types add nothing, which leaves tags alone in product_specs.
    default:
      return {};
  }
}
