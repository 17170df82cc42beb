/*
 * Lists the fixed terms of the selected contract as InfoItem rows. The trade store gives the
 * product id, with which the catalogue, the product details and the spot index are looked up.
 * Options leave out the lot size and both margin rows. Missing values are turned into dashes,
 * either by textOf here or by InfoItem.
 */
import { capitalize } from 'es-toolkit/string/capitalize';
import { useTranslation } from 'react-i18next';
import type { Numeric } from '@/calculations/numeric';
import { isNotionalVanilla, isOptions } from '@/calculations/products/instruments';
import { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useSpotIndexSymbol } from '@/data/api/settings/useSpotIndexSymbol';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { LegacyText } from '@/design-system/text/LegacyText';
import { InfoItem } from './InfoItem';
import { infoTabStyles } from './infoTabStyles';

/** What the exchange has laid down for the contract. */
export function ContractSpecification() {
  const { t } = useTranslation();
  const contractType = useTradeStore((trade) => trade.contractType);
  // Falls back to 0 so that the lookups below get a number even while no contract is selected.
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const catalogue = useProductsSelector();
  const product = useProductSymbolPrecisionCurrencySelector(productId);
  const spotIndex = useSpotIndexSymbol(productId);
  // Shared by the contract value and the position limit, so both amounts are followed by the same
  // currency.
  const unit = textOf(product.contractUnitCurrency);
  const isOption = isOptions(contractType);

  // The last row has an empty title because it continues the position limit above it, this time
  // counted in contracts. Settlement currency, index and status are passed without textOf, as
  // InfoItem shows a dash for undefined.
  return (
    <>
      <LegacyText
        color="textPrimary"
        style={infoTabStyles.infoSectionTitle}
        variant="b2SemiBoldBold"
      >
        {t('trade:contractSpecification')}
      </LegacyText>
      <InfoItem
        title="Type"
        value={isNotionalVanilla(product.notionalType) ? t('trade:linear') : t('trade:inverse')}
      />
      <InfoItem
        renderWhen={!isOption}
        title={`${t('trade:contract')}/${t('trade:lotSize')}`}
        value={`${textOf(catalogue.getContractValueById(productId))} ${unit}`}
      />
      <InfoItem title={t('trade:settlementCurrency')} value={product.settlingAssetSymbol} />
      <InfoItem
        renderWhen={!isOption}
        title={t('trade:initialMargin')}
        value={`${textOf(catalogue.getInitialMarginById(productId))}%`}
      />
      <InfoItem
        renderWhen={!isOption}
        title={t('trade:maintenanceMargin')}
        value={`${textOf(catalogue.getMaintenanceMarginById(productId))}%`}
      />
      <InfoItem
        title={t('trade:maxLeverage')}
        value={`${textOf(catalogue.getMaxLeverageById(productId))}x`}
      />
      <InfoItem title={t('trade:underlyingIndex')} value={spotIndex} />
      <InfoItem
        title={t('trade:status')}
        value={statusText(catalogue.getProductTradingStatus(productId))}
      />
      <InfoItem
        title={t('trade:positionLimit')}
        value={`${textOf(catalogue.getPositionLimitById(productId))} ${unit}`}
      />
      <InfoItem
        title=""
        value={`${textOf(catalogue.getPositionSizeLimitById(productId, true))} contracts`}
      />
    </>
  );
}

/**
 * Uses || and not ??, so a numeric 0 and an empty string become "-" just like undefined, while the
 * string "0" stays "0". The dash is placed before any suffix is added, because a template with a
 * missing value would print "undefined", which InfoItem can't recognise as missing.
 */
const textOf = (value: Numeric | undefined) => String(value || '-');

/** "disrupted_post_only" as "Disrupted Post Only". */
const statusText = (status?: string) => status?.split('_').map(capitalize).join(' ');
