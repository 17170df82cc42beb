/*
 * Reads the account's name and active margin mode from the combined profile and sets them side by
 * side. The name may shrink and truncate, which leaves room for the tag. While no mode is known,
 * the tag is left out.
 */
import { View } from 'react-native';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { LegacyText } from '@/design-system/text/LegacyText';
import { tradeStyles } from '../tradeStyles';

/** The account that trades, with its margin mode. */
export function AccountName() {
  const { activeMarginMode, basicUserDetailsSelector } = useCombinedProfileSelector();
  return (
    <View style={tradeStyles.accountName}>
      <LegacyText color="textPrimary" style={{ flexShrink: 1 }} truncate variant="b2SemiBoldBold">
        {basicUserDetailsSelector.accountName}
      </LegacyText>
      {activeMarginMode && (
        <View style={tradeStyles.marginModeTag}>
          <LegacyText style={tradeStyles.marginMode} transform="capitalize" variant="b3Regular">
            {activeMarginMode}
          </LegacyText>
        </View>
      )}
    </View>
  );
}
