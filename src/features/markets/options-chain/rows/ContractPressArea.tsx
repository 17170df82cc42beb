import { createContext, type ReactNode, use, useContext, useRef } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import { PressableForSwipe } from '@/design-system/carousel/PressableForSwipe';
import { ScreenReaderContext } from '@/design-system/layout/testProps';
import { type SideName, StrikeContext, type StrikeRowProps } from './StrikeContext';

type OpenContract = (side: SideName, strike: OptionsChainDisplayRow) => void;

export const OpenContractContext = createContext<OpenContract>(() => {});

/** Phones read an area as one, a browser text by text. */
const IS_READ_AS_ONE = Platform.OS !== 'web';

interface ContractPressAreaProps extends Pick<StrikeRowProps, 'drawn'> {
  side: SideName;
  /** The values as a screen reader tells them after the name of the contract. */
  spokenValues: (strike: OptionsChainDisplayRow) => readonly string[];
  testID: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Opens the contract that was there when the finger came down, whatever has taken its place since. */
export function ContractPressArea({
  side,
  drawn,
  spokenValues,
  testID,
  style,
  children,
}: ContractPressAreaProps) {
  // Nobody else needs the area drawn anew with every price.
  const spoken = IS_READ_AS_ONE && use(ScreenReaderContext) ? use(StrikeContext) : undefined;
  const openContract = useContext(OpenContractContext);
  const touched = useRef<OptionsChainDisplayRow>(undefined);
  return (
    <PressableForSwipe
      accessibilityLabel={
        spoken && [`${side} ${spoken.strike_price}`, ...spokenValues(spoken)].join(', ')
      }
      accessibilityRole="link"
      onPressIn={() => {
        touched.current = drawn.current;
      }}
      onPress={() => openContract(side, touched.current ?? drawn.current)}
      touchOpacity
      style={style}
      testID={testID}
    >
      {children}
    </PressableForSwipe>
  );
}
