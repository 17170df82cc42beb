/*
 * Shows an icon, a title and a text in the colour of the trading status: negative when halted,
 * warning when under auction. The three pieces are built first and then arranged by `direction`,
 * either stacked and aligned to the right or following each other in a line.
 */
import { useUnistyles } from 'react-native-unistyles';
import { InfoIcon } from '@/design-system/icons/InfoIcon';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { XSmPlusR, XSmPlusSB, XSmR } from '@/design-system/text/Text';
import { VectorIcon } from './VectorIcon';

interface HaltedLabelProps {
  /** Halted, else under auction. */
  isTradingHalted: boolean;
  title: string;
  text: string;
  direction?: 'horizontal' | 'vertical';
  /** The size of the text behind the title. */
  titleSize?: 'xsmall' | 'xsmallPlus';
}

/** Why a contract cannot be traded as usual. */
export function HaltedLabel({
  isTradingHalted,
  title,
  text,
  direction = 'horizontal',
  titleSize = 'xsmallPlus',
}: HaltedLabelProps) {
  const { theme } = useUnistyles();
  // The texts take the name of a colour while InfoIcon takes its value from the theme, so both
  // have to name the same token or icon and text drift apart.
  const color = isTradingHalted ? 'negative.text.onMuted' : 'warning.text.onMuted';
  const Detail = titleSize === 'xsmallPlus' ? XSmPlusR : XSmR;

  const icon = isTradingHalted ? (
    <InfoIcon
      size="xxs"
      iconColor={theme.colors.negative.text.onMuted}
      {...testProps('info-icon')}
    />
  ) : (
    <VectorIcon {...testProps('vector-icon')} />
  );
  const heading = (
    <XSmPlusSB color={color} {...testProps('halted-title')}>
      {title}
    </XSmPlusSB>
  );
  // Side by side, a dash parts the text from the title; stacked, the line break does that.
  const detail = (
    <Detail color={color} {...testProps('halted-text')}>
      {direction === 'horizontal' ? `- ${text}` : text}
    </Detail>
  );

  if (direction === 'vertical') {
    return (
      <Flex vertical alignItems="flex-end">
        <Flex alignItems="center" flexGap="xs1">
          {icon}
          {heading}
        </Flex>
        {detail}
      </Flex>
    );
  }
  // A fragment without a row of its own: the caller's layout has to place the icon beside the
  // texts.
  return (
    <>
      {icon}
      <Flex flexGap="xs1" style={gutters.xs3LMargin}>
        {heading}
        {detail}
      </Flex>
    </>
  );
}
