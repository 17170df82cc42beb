/*
 * Writes one sample line in each text component of the text module, then a truncated sentence,
 * then each variant of the legacy text and two of its decorations.
 */
import { View } from 'react-native';
import { FontVariant } from '@/config/environment/designNames';
import { LegacyText } from '../text/LegacyText';
import * as texts from '../text/Text';
import { Sample } from './Sample';

/**
 * Whatever else the module exports is drawn as a component, so a new helper there has to be taken
 * out here as well, like `generateTextWrapper`.
 */
const { Text, generateTextWrapper, ...variants } = texts;

const sampleOf = (name: string) => `${name} ₹98,765.43 Limit price ↑`;

export function TextGallery() {
  return (
    <View style={{ gap: 8 }}>
      {Object.entries(variants).map(([name, Variant]) => (
        <Variant key={name}>{sampleOf(name)}</Variant>
      ))}
      <Sample name="truncated">
        <Text truncate>
          A sentence that is too long for one line of a phone ends in an ellipsis, not in a break.
        </Text>
      </Sample>
      {Object.values(FontVariant).map((variant) => (
        <LegacyText key={variant} variant={variant}>
          {variant} 98,765.43
        </LegacyText>
      ))}
      <LegacyText color="success" underline>
        underlined
      </LegacyText>
      <LegacyText color="error" strikeThrough transform="uppercase">
        struck through
      </LegacyText>
    </View>
  );
}
