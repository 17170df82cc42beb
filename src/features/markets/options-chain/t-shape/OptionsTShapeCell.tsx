/*
 * Draws one cell of a T-shape row: a main value, an optional second one and an optional bar of
 * open interest. The content tells which values to read, the side tells from which contract. The
 * strike itself comes through context into the texts, so the cell takes no strike as a prop.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { XSmPlusSB } from '@/design-system/text/Text';
import { OpenInterestBar } from '../OpenInterestBar';
import { ChangeText } from '../rows/ChangeText';
import { type SideName, SideText } from '../rows/StrikeContext';
import type { TShapeCellContent } from './tShapeCells';

interface OptionsTShapeCellProps {
  side: SideName;
  content: TShapeCellContent;
}

/** Two values of a contract below each other. */
export function OptionsTShapeCell({ side, content }: OptionsTShapeCellProps) {
  // The second line has three forms: "change" draws the shared change text, a function reads a
  // value, and nothing leaves the main value alone, as in the inner cell of "oi-vol".
  const { primary, primaryColor, secondary, secondaryColor, barTop } = content;
  return (
    <View style={styles.cell} {...testProps('options-t-shape-cell')}>
      {barTop && (
        // It grows outward from the strike.
        <OpenInterestBar side={side} from={side === 'call' ? 'right' : 'left'} top={barTop} />
      )}
      <XSmPlusSB color={primaryColor} numberOfLines={1} {...testProps('column-primary-text')}>
        <SideText side={side} read={primary} />
      </XSmPlusSB>
      {secondary === 'change' && <ChangeText side={side} Text={XSmPlusSB} />}
      {typeof secondary === 'function' && (
        <XSmPlusSB
          color={secondaryColor ?? 'main.text.secondary'}
          numberOfLines={1}
          {...testProps('column-secondary-text')}
        >
          <SideText side={side} read={secondary} />
        </XSmPlusSB>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', flex: 1, height: '100%', justifyContent: 'center' },
});
