/*
 * Shows the list of requests in a bottom sheet for as long as the shared store says so. Both ways
 * of closing go through that store, which also brings the floating button back.
 */
import { View } from 'react-native';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { NetworkRequestList } from './NetworkRequestList';
import { useNetworkLoggerStore } from './networkLoggerStore';

const SNAP_POINTS = ['90%'];

/** The sheet with the logged requests. */
export function NetworkLogger() {
  const { showLogger, closeLogger } = useNetworkLoggerStore();
  // Closing unmounts the list, so it forgets which request was open.
  if (!showLogger) return null;
  return (
    <BottomSheetV2
      isOpen
      onClose={closeLogger}
      enableContentPanningGesture={false}
      enableDynamicSizing={false}
      enableHandlePanningGesture={false}
      enableOverDrag={false}
      snapPoints={SNAP_POINTS}
    >
      <BottomSheetV2.Header title="Network Logger" onClose={closeLogger} />
      <BottomSheetV2.Body isHorizontal>
        <View style={{ height: SCREEN_HEIGHT * 0.72 }}>
          <NetworkRequestList />
        </View>
      </BottomSheetV2.Body>
    </BottomSheetV2>
  );
}
