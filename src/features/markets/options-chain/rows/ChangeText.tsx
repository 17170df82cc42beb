/*
 * Writes a contract's daily price change, with rounding first and colour and sign afterwards.
 */
import type { ComponentType } from 'react';
import { roundByNumberValue } from '@/calculations/format/precision';
import { testProps } from '@/design-system/layout/testProps';
import type { TextProps } from '@/design-system/text/Text';
import { generatePrimaryTextColor, getCellTextColor, signPostfix } from '../cellTexts';
import { type SideName, useStrike } from './StrikeContext';

interface ChangeTextProps {
  side: SideName;
  Text: ComponentType<TextProps>;
}

/** By how much the price changed in 24 hours: green for a rise, red for a fall. */
export function ChangeText({ side, Text }: ChangeTextProps) {
  const change = useStrike()[side]?.ltp_change_24h;
  // A missing change, a numeric 0 and one that cannot be rounded all give a dash.
  const text = change ? String(roundByNumberValue(change) ?? '-') : '-';
  // Taken from the rounded text, so the colour agrees with what is shown.
  const color = getCellTextColor(generatePrimaryTextColor('24HChange', text));
  return (
    <Text color={color} numberOfLines={1} {...testProps('column-change-text')}>
      {signPostfix(text)}
    </Text>
  );
}
