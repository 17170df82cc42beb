/*
 * Lays out restrictions as small pills, each with an icon and a text, that wrap onto further rows.
 * Unlike `PillsList` it has no heading and no variants.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { XSmB } from '@/design-system/text/Text';
import { type Restriction, RestrictionIcon } from './restrictions';

/**
 * A name serves as React key, picks the icon and completes the text key, so it may come only once
 * in a list.
 */
export function CommonInfoPillsList({ list }: { list: readonly Restriction[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.list}>
      {list.map((restriction) => (
        <View key={restriction} style={styles.pill}>
          <RestrictionIcon height={14} of={restriction} width={14} />
          <XSmB style={styles.text}>{t(`homeAndAccount:nriBanners.${restriction}`)}</XSmB>
        </View>
      ))}
    </View>
  );
}

/**
 * The text may shrink, so a long one wraps inside its pill instead of running past the edge.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  pill: {
    alignItems: 'center',
    backgroundColor: colors.misc.uiItems.twentyNegative,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing['2xs'],
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing['2xs'],
  },
  text: { flexShrink: 1 },
}));
