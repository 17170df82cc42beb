import {
  NavigationContext,
  NavigationRouteContext,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { SelectContract } from './SelectContract';

/** All contracts, over the trade screen. */
export function SelectContractBottomSheet() {
  const isOpen = useTradeStore((state) => state.isShowTradeSelection);
  return isOpen ? <OpenSheet /> : null;
}

function OpenSheet() {
  const hide = useTradeStore((state) => state.hideTradeSelection);
  const [isSearching, setIsSearching] = useState(false);
  const navigation = useNavigation();
  const route = useRoute();
  // Or it would lie over the screen that a contract leads to.
  useFocusEffect(useCallback(() => hide, [hide]));

  return (
    <BottomSheet
      contentContainerStyle={styles.wide}
      handleIndicatorStyle={styles.handle}
      innerContentStyle={styles.wide}
      isOpen
      lowerEdge={isSearching ? 'content' : 'withBar'}
      onClose={hide}
      sheetContainerStyle={styles.edgeless}
      showHeader={false}
      sliderMaxHeight={(SCREEN_HEIGHT * 5) / 6}
    >
      {/* Sheets are drawn outside of their screen, so its ways to other screens are handed on. */}
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={route}>
          <SelectContract onClose={hide} onSearch={setIsSearching} />
        </NavigationRouteContext>
      </NavigationContext>
    </BottomSheet>
  );
}

const styles = {
  edgeless: { paddingHorizontal: 0 },
  handle: { backgroundColor: 'transparent', width: scaleSize(60) },
  wide: { maxWidth: SCREEN_WIDTH, width: SCREEN_WIDTH },
};
