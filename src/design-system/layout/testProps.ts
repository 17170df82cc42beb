import { createContext, use } from 'react';
import { isAndroid } from '@/config/layout/platformValues';

export const ScreenReaderContext = createContext(false);

/**
 * By which UI automation finds an element. On Android it looks for the accessibility label, which is
 * what a screen reader speaks: while one is on, elements keep the labels that people understand.
 * Call it while drawing, so that the element is drawn anew when a screen reader is turned on.
 */
export function testProps(id?: string) {
  const isScreenReaderOn = use(ScreenReaderContext);
  const testID = id?.replace(/\s/g, '');
  if (!testID) return {};
  if (isAndroid && !isScreenReaderOn) {
    return { accessibilityLabel: testID, accessible: true, testID };
  }
  return { testID };
}
