/*
 * Gives the slippage and fat-finger warnings one look: a common title on a warning background,
 * with the particular reason as children.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Card } from '@/design-system/cards/Card';
import { gutters } from '@/design-system/layout/gutters';
import { LegacyText } from '@/design-system/text/LegacyText';

/** A warning in the confirmation of an order that may be a slip. */
export function DoubtfulOrderCard({ testID, children }: { testID: string; children: ReactNode }) {
  const { t } = useTranslation();
  // The title is the same for both warnings, so testID is what tells the cards apart.
  return (
    <Card backgroundColor="warnBackground" style={gutters.sm1Padding} testID={testID}>
      <LegacyText color="warning" variant="b3SemiBoldBold">
        {t('trade:highSlippageTitleConfirmOrder')}
      </LegacyText>
      {children}
    </Card>
  );
}
