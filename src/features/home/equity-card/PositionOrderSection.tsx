/*
 * Shows one half of the account card's foot: a link to the positions page and, beneath it, the
 * number of positions and open orders as one text. Both counts come from the caller, and the memo
 * skips a render while they stay the same.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { routes } from '@/config/web-app/routes';
import { LgSB } from '@/design-system/text/Text';
import { AccountPageLink } from './AccountPageLink';
import { halfStyles } from './halfStyles';

interface PositionOrderSectionProps {
  positionsCount: number;
  /**
   * Undefined is written as a dash but 0 as a number, so 3 positions read "3 / -" before the
   * orders are known and "3 / 0" when there are none.
   */
  openOrdersCount: number | undefined;
}

export const PositionOrderSection = memo(function PositionOrderSection({
  positionsCount,
  openOrdersCount,
}: PositionOrderSectionProps) {
  const { t } = useTranslation();
  return (
    <View style={halfStyles.half}>
      <AccountPageLink
        action="manage"
        label={t('homeAndAccount:positionsOrders')}
        route={routes.account.positions}
        testID="positions-orders"
      />
      <LgSB testID="positions-orders-count">{`${positionsCount} / ${openOrdersCount ?? '-'}`}</LgSB>
    </View>
  );
});
