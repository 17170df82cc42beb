/*
 * Shows a heading over pills that wrap, one for each restriction. The `variant` sets the
 * background through the stylesheet but the icon colour through a prop, so a new variant has to be
 * handled in both places.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { BsB, SmSB } from '@/design-system/text/Text';
import { type Restriction, RestrictionIcon } from './restrictions';

/**
 * The heading comes translated already, whereas the names in `list` are translated here.
 */
interface PillsListProps {
  heading: string;
  list: readonly Restriction[];
  /** "alert" for what is in force already, "warn" for what comes next. */
  variant: 'alert' | 'warn';
}

export function PillsList({ heading, list, variant }: PillsListProps) {
  const { t } = useTranslation();
  // Handed to the icons for "warn" only; for "alert" they get no `fill`.
  const brown = useUnistyles().theme.colors.accentBrown.border.primary;
  // Selects the background for the reads of `styles.pill` below. Neither variant is a default, so
  // without this call the pills would have none.
  styles.useVariants({ variant });
  // The texts are trimmed because a blank at either end would make the padding of a pill look
  // uneven.
  return (
    <View style={styles.column}>
      <BsB>{heading}</BsB>
      <View style={styles.list}>
        {list.map((restriction) => (
          <View key={restriction} style={styles.pill}>
            <RestrictionIcon
              fill={variant === 'warn' ? brown : undefined}
              height={16}
              of={restriction}
              width={16}
            />
            <SmSB style={styles.text}>{t(`homeAndAccount:nriBanners.${restriction}`).trim()}</SmSB>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  column: { gap: spacing.sm },
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  pill: {
    alignItems: 'center',
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    flexShrink: 1,
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    variants: {
      variant: {
        alert: { backgroundColor: colors.misc.uiItems.twentyNegative },
        warn: { backgroundColor: colors.accentBrown.bg.muted },
      },
    },
  },
  text: { flexShrink: 1 },
}));
