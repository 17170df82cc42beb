/*
 * Prints one centred line with both versions, putting '-' in place of either one that is empty, as
 * in 'Version - (-)'.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { BsR } from '@/design-system/text/Text';
import { buildManifest } from '@/platform/build-manifest';

/** The versions of the installed app and of its scripts. */
export function VersionLabel({ style }: { style?: StyleProp<TextStyle> }) {
  // Selecting this one field spares the label a render when other device details change.
  const packageVersion = useDeviceDetailsStore((state) => state.packageVersion);
  return (
    <BsR color="main.text.secondary" style={[styles.label, style]}>
      {`Version ${packageVersion || '-'} (${buildManifest.jsVersion || '-'})`}
    </BsR>
  );
}

const styles = StyleSheet.create({ label: { textAlign: 'center' } });
