import { createContext, type ReactNode, useContext, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import { PressableForSwipe } from '@/design-system/carousel/PressableForSwipe';
import type { SideName, StrikeRowProps } from './StrikeContext';

type OpenContract = (side: SideName, strike: OptionsChainDisplayRow) => void;

export const OpenContractContext = createContext<OpenContract>(() => {});

interface ContractPressAreaProps extends Pick<StrikeRowProps, 'drawn'> {
  side: SideName;
  testID: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Opens the contract that was there when the finger came down, whatever has taken its place since. */
export function ContractPressArea({
  side,
  drawn,
  testID,
  style,
  children,
}: ContractPressAreaProps) {
  const openContract = useContext(OpenContractContext);
  const touched = useRef<OptionsChainDisplayRow>(undefined);
  return (
    <PressableForSwipe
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
