/*
 * Lays out a title on the left and its value on the right, for the rows of the info tab. With an
 * explanation the title becomes a tooltip that opens a sheet; otherwise it is plain text.
 */
import { View } from 'react-native';
import { gutters } from '@/design-system/layout/gutters';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText } from '@/design-system/text/LegacyText';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';

interface InfoItemProps {
  title: string;
  /**
   * Undefined is shown as "-". An empty string is not replaced.
   */
  value: string | undefined;
  /** Explains the title on a press. */
  information?: string;
  /**
   * Lets a caller list all its rows in order and switch single ones off; false renders nothing,
   * not even an empty row.
   */
  renderWhen?: boolean;
}

/** One fact about the contract. */
export const InfoItem = typedMemo(function InfoItem({
  title,
  value,
  information,
  renderWhen = true,
}: InfoItemProps) {
  if (!renderWhen) return null;
  return (
    <View style={ROW}>
      {information ? (
        <BottomSheetTooltip
          contentText={information}
          contentTitle={title}
          sheetHeight={180}
          testID={`${title}-info`}
          titleText={title}
        />
      ) : (
        <LegacyText align="left" variant="b3Regular">
          {title}
        </LegacyText>
      )}
      <LegacyText align="right" color="textPrimary" variant="b3Regular">
        {value ?? '-'}
      </LegacyText>
    </View>
  );
});

const ROW = {
  alignItems: 'center',
  flexDirection: 'row',
  justifyContent: 'space-between',
  ...gutters.xs2BMargin,
} as const;
