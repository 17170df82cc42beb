import { View, type ViewProps } from 'react-native';
import { useIsCovered } from './useIsCovered';

/** Screen readers pass over it while something lies on top. */
export function BehindOverlays(props: ViewProps) {
  const isCovered = useIsCovered();
  return (
    <View
      {...props}
      accessibilityElementsHidden={isCovered}
      aria-hidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    />
  );
}
