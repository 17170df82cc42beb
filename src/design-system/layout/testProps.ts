import { AccessibilityInfo, Platform } from 'react-native';
import { isAndroid } from '@/config/layout/platformValues';

/** Browsers do not tell, and need no labels for automation. */
let isScreenReaderOn = Platform.OS === 'web';
if (!isScreenReaderOn) {
  const note = (isOn: boolean) => {
    isScreenReaderOn = isOn;
  };
  AccessibilityInfo.isScreenReaderEnabled().then(note, () => {});
  AccessibilityInfo.addEventListener('screenReaderChanged', note);
}

/**
 * By which UI automation finds an element. On Android it looks for the accessibility label, which is
 * what a screen reader speaks: while one is on, elements keep the labels that people understand.
 */
export function testProps(id?: string) {
  const testID = id?.replace(/\s/g, '');
  if (!testID) return {};
  if (isAndroid && !isScreenReaderOn) {
    return { accessibilityLabel: testID, accessible: true, testID };
  }
  return { testID };
}
