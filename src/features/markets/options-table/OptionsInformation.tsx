/*
 * Draws the line that names the chosen option type and the time left to the selected expiry. The
 * type comes in as a prop, while the time is worked out by useOptionTimeToExpiry.
 */
import { useTranslation } from 'react-i18next';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { LegacyText } from '@/design-system/text/LegacyText';
import type { OptionType } from './optionsTabStore';
import { useOptionTimeToExpiry } from './useOptionTimeToExpiry';

interface OptionsInformationProps {
  optionType: OptionType;
  /**
   * A settlement time; an empty text makes the hook answer "-".
   */
  selectedExpirationFilter: string;
}

export function OptionsInformation({
  optionType,
  selectedExpirationFilter,
}: OptionsInformationProps) {
  const { t } = useTranslation();
  // The hook also asks for a redraw by the minute, so the countdown moves on without new props.
  const timeToExpiry = useOptionTimeToExpiry(selectedExpirationFilter);
  return (
    <Flex alignItems="center" justifyContent="space-between" style={gutters.sm1VPadding}>
      <LegacyText variant="h4SemiBold" color="tabInactive" transform="uppercase">
        {optionType}
      </LegacyText>
      <Flex flexGap="xs2">
        <LegacyText variant="b3Regular" color="tabInactive">
          {t('options:timeToExpiry')}
        </LegacyText>
        <LegacyText variant="b3Regular">{timeToExpiry}</LegacyText>
      </Flex>
    </Flex>
  );
}
