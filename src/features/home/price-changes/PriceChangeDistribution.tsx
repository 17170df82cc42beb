/*
 * Draws a bar of three parts for the falling, flat and rising coins, with the falling and rising
 * counts below it. The counts come from usePriceChangeDistribution, are turned into percent here
 * and animated by ChangeIndicator. A press on the title sets local state, which mounts the
 * explaining sheet until it is closed.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { DashedText } from '@/design-system/dashed-text/DashedText';
import { gutters } from '@/design-system/layout/gutters';
import { SmR } from '@/design-system/text/Text';
import { homeStyles } from '../homeStyles';
import { ChangeIndicator } from './ChangeIndicator';
import { PriceChangeSheet } from './PriceChangeSheet';
import { usePriceChangeDistribution } from './usePriceChangeDistribution';

/** Whether the market as a whole rises or falls. Its room is there before the first prices. */
export function PriceChangeDistribution() {
  const { t } = useTranslation();
  const { main, negative, positive } = useUnistyles().theme.colors;
  const { breadth, hasFailed } = usePriceChangeDistribution();
  const [isExplained, setIsExplained] = useState(false);

  const { negativeCount = 0, neutralCount = 0, positiveCount = 0 } = breadth ?? {};
  const total = negativeCount + neutralCount + positiveCount;
  // No coins can mean two things. Before the first count an empty section of the same height holds
  // the place; after a count of zero, or a failed load without any count, the place is given up.
  // Leaving here also keeps percent() from dividing by zero.
  if (total === 0) return breadth || hasFailed ? null : <View style={styles.section} />;

  // With 30 falling, 10 flat and 60 rising the widths are 30, 10 and 60 percent. The gaps between
  // the parts come on top of the 100, and the bar's hidden overflow cuts off the excess.
  const percent = (count: number) => (count * 100) / total;
  // The bar is keyed by the total: another number of coins mounts it anew and its parts grow from
  // zero, while a shift between the counts moves them from their present widths.
  return (
    <View style={[homeStyles.sideMargin, styles.section]} testID="price-changes">
      <DashedText
        hitSlop={12}
        onPress={() => setIsExplained(true)}
        testID="price-change-distribution"
        text={t('homeAndAccount:priceChangeDistribution')}
        truncate
      />
      <View key={total} style={styles.bar}>
        <ChangeIndicator color={negative.bg.primary} width={percent(negativeCount)} />
        <ChangeIndicator color={main.text.quaternary} width={percent(neutralCount)} />
        <ChangeIndicator color={positive.bg.primary} width={percent(positiveCount)} />
      </View>
      <View style={styles.counts}>
        <SmR color="main.text.secondary" testID="decliners">
          {`${t('homeAndAccount:decliners')}: ${negativeCount}`}
        </SmR>
        <SmR color="main.text.secondary" testID="advancers">
          {`${t('homeAndAccount:advancers')}: ${positiveCount}`}
        </SmR>
      </View>
      {isExplained && <PriceChangeSheet onClose={() => setIsExplained(false)} />}
    </View>
  );
}
PriceChangeDistribution.displayName = 'PriceChangeDistribution';

const styles = StyleSheet.create(({ cornerRadius, spacing }) => ({
  section: { ...gutters.md1BMargin, gap: spacing.sm, height: 55 },
  bar: { borderRadius: cornerRadius.sm, flexDirection: 'row', gap: 2, overflow: 'hidden' },
  counts: { flexDirection: 'row', justifyContent: 'space-between' },
}));
