import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Whether the buttons for visitors have been scrolled out of view and must be shown below. */
export function usePinnedAuthHeader() {
  const topHeight = useRef(0);
  const [isPinned, setIsPinned] = useState(false);

  return {
    isPinned,
    onTopLayout({ nativeEvent }: LayoutChangeEvent) {
      if (topHeight.current === 0) topHeight.current = nativeEvent.layout.height;
    },
    // Screens scroll to whole dots, which may lie just before the end of the buttons.
    onScrolledTo: (offset: number) => setIsPinned(offset > topHeight.current - 1),
  };
}
