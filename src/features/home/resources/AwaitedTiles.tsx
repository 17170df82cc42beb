import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useTimeout } from '@/calculations/hooks/useTimeout';
import { homeStyles } from '../homeStyles';

/** How long tiles wait for the answer that decides on them, rather than change under a finger later. */
const PATIENCE_MS = 3000;

interface AwaitedTilesProps {
  /** Nobody knows yet which tiles there will be. */
  isUnknown: boolean;
  count: number;
  children: ReactNode;
}

/** Quick links, and empty tiles in their places until it is known which they are. */
export function AwaitedTiles({ isUnknown, count, children }: AwaitedTilesProps) {
  const [isPatient, setIsPatient] = useState(true);
  useTimeout(() => setIsPatient(false), PATIENCE_MS);
  if (!isUnknown || !isPatient) return children;
  return Array.from({ length: count }, (_, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
    <View key={place} style={homeStyles.resourceIcon}>
      <View style={styles.emptyTile} />
    </View>
  ));
}

const styles = StyleSheet.create(({ colors }) => ({
  emptyTile: {
    backgroundColor: colors.main.bg.primary,
    borderRadius: 8,
    height: 32,
    marginBottom: 21,
    width: 32,
  },
}));
