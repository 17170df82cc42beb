/*
 * Draws one row of the order summary: a label on the left, and on the right the value, optionally
 * after a struck-through one and above a smaller note. Numbers in the values are grouped on the
 * way to the screen, while the label and the note are drawn as they come.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { numberCommaSeparator } from '@/calculations/format/numberFormat';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText } from '@/design-system/text/LegacyText';
import { sizes } from '@/design-system/theme/sizes';
import type { ConfirmationRow } from './confirmationInfo';

/**
 * Redraws only when the drawn texts differ, so a summary rebuilt with equal rows costs nothing
 * here.
 */
export const OrderDetails = typedMemo(
  ({ summary }: { summary: ConfirmationRow }) => (
    <View style={styles.row} {...testProps(`confirm-${summary.id}`)}>
      <LegacyText style={styles.label}>{summary.label}</LegacyText>
      <View style={styles.values}>
        <LegacyText align="right" color="textPrimary" variant="b2SemiBoldBold">
          {summary.strikedValue && (
            <LegacyText color="textPrimary" strikeThrough>
              {withCommas(summary.strikedValue)}
            </LegacyText>
          )}
          {summary.strikedValue && ' '}
          {withCommas(summary.value)}
        </LegacyText>
        {summary.bottomText && (
          <LegacyText align="right" variant="b4Regular">
            {summary.bottomText}
          </LegacyText>
        )}
      </View>
    </View>
  ),
  (before, now) => isSameRow(before.summary, now.summary),
);
OrderDetails.displayName = 'OrderDetails';

/** Long amounts are easily read ten times too large or too small. */
const withCommas = (text: string) =>
  text.replace(/\d+(\.\d+)?/g, (number) => {
    // Only the whole part is grouped. In '1234567.050 USD' the pattern finds '1234567.050', and
    // '050' is put back untouched, so trailing zeros and the unit survive.
    const [whole = '', fraction] = number.split('.');
    const grouped = numberCommaSeparator(whole);
    return fraction === undefined ? grouped : `${grouped}.${fraction}`;
  });

/**
 * The id is left out because the list uses it as the key, so another id means another row. A field
 * newly drawn above has to be compared here too, or its changes will not show.
 */
const isSameRow = (a: ConfirmationRow, b: ConfirmationRow) =>
  a.label === b.label &&
  a.value === b.value &&
  a.strikedValue === b.strikedValue &&
  a.bottomText === b.bottomText;

const styles = StyleSheet.create({
  row: {
    ...gutters.xs2VPadding,
    flexDirection: 'row',
    gap: sizes.md1,
    justifyContent: 'space-between',
  },
  label: { flexShrink: 1 },
  // A number is never torn from its unit for the sake of a long label.
  values: { alignItems: 'flex-end', maxWidth: '70%' },
});
