import { type ReactNode, useEffect, useId } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { create } from 'zustand';

type Layers = Readonly<Record<string, ReactNode>>;

const useLayers = create<Layers>(() => ({}));

/** Where the root shows what lies over all screens. Touches go through its empty parts. */
export function TopLayerHost() {
  const layers = Object.entries(useLayers());
  return layers.map(([id, content]) => (
    <View key={id} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {content}
    </View>
  ));
}

/** Draws its children over all screens, without the contexts of its own place. */
export function TopLayer({ children }: { children: ReactNode }) {
  const id = useId();
  useEffect(() => useLayers.setState({ [id]: children }), [id, children]);
  useEffect(() => () => useLayers.setState(({ [id]: _left, ...others }) => others, true), [id]);
  return null;
}
