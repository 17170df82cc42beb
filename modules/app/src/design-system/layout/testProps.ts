import { isAndroid, isIOS } from '@app/config/layout/platformValues';

/** By which UI automation finds an element. Android looks for the accessibility label. */
export function testProps(id?: string) {
  const testID = id?.replace(/\s/g, '');
  if (!testID) return {};
  if (isAndroid) return { accessibilityLabel: testID, accessible: true, testID };
  return isIOS ? { testID } : {};
}
