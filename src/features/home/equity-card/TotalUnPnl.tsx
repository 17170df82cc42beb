/*
 * Shows the total unrealised result in one of two layouts, picked by `showValueWithInr`. The
 * two-line layout holds its place with a skeleton until the value can be shown, then prints rupees
 * above dollars. The other layout is a card with its own label, which gives way to a blank space
 * when there is nothing to report.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { numberOf } from '@/calculations/numeric';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { isNegative } from '@/config/schemas/signs';
import { useSettingsSelectors } from '@/data/api/settings/useSettingsSelectors';
import { Card } from '@/design-system/cards/Card';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { Flex } from '@/design-system/layout/Flex';
import { WhiteSpace } from '@/design-system/layout/WhiteSpace';
import { LgSB, SmR } from '@/design-system/text/Text';
import { cutTo } from '../equityTexts';
import { unrealizedPnlTexts } from './unrealizedPnlTexts';

interface TotalUnPnlProps {
  /** In USD; absent while it can't be told. */
  totalUnrealizedPnl: number | undefined;
  /**
   * Counts in the two-line layout alone; the labelled row goes by the total itself.
   */
  isDataAvailable: boolean;
  /** Two lines in rupees and dollars, instead of a row that names itself. */
  showValueWithInr?: boolean;
}

export const TotalUnPnl = memo(function TotalUnPnl({
  totalUnrealizedPnl,
  isDataAvailable,
  showValueWithInr = false,
}: TotalUnPnlProps) {
  const { assetToFiatValue } = useSettingsSelectors();
  if (!showValueWithInr) return <LabelledUnPnl total={totalUnrealizedPnl} />;
  // A total of 0 passes this test and is printed as zero amounts; only an undefined one keeps the
  // skeleton.
  if (!isDataAvailable || totalUnrealizedPnl === undefined)
    return <Skeleton height={VALUES_HEIGHT} testID="upnl-placeholder" width="70%" />;

  // The total stays in USD up to here and is multiplied by the rate for the rupee line.
  const { inr, usd } = unrealizedPnlTexts(totalUnrealizedPnl, numberOf(assetToFiatValue));
  return (
    <>
      <LgSB testID="upnl-inr" truncate>
        {inr}
      </LgSB>
      <SmR color="main.text.secondary" testID="upnl-usd">
        {usd}
      </SmR>
    </>
  );
});

function LabelledUnPnl({ total }: { total: number | undefined }) {
  const { t } = useTranslation();
  // Undefined, 0 and NaN are all falsy and end here, and the second test adds the infinities, so
  // `cutTo` gets a finite amount other than zero.
  if (!total || !Number.isFinite(total)) return <WhiteSpace size="sm2" />;
  return (
    <Card testID="total-upnl">
      <Flex alignItems="center" justifyContent="space-between">
        <SmR color="main.text.secondary">{t('portfolio:totalUpnl')}</SmR>
        <SmR color={isNegative(total) ? 'negative.text.primary' : 'positive.text.primary'}>
          {cutTo(total)} <SmR color="main.text.tertiary">{VANILLA_SETTLING_ASSET}</SmR>
        </SmR>
      </Flex>
    </Card>
  );
}

/** Of both lines with the gap between them. */
const VALUES_HEIGHT = 42;
