/*
 * Gives both system bars the same style: 'dark' becomes 'dark-content' for the status bar, which
 * means dark icons and text.
 */
import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import type { SystemBars as Contract, ImitateSystemBars } from './contract';

export const SystemBars: Contract = ({ style }) => (
  <>
    <StatusBar barStyle={`${style}-content`} />
    <NavigationBar style={style} />
  </>
);

/** A phone has its own. */
export const imitateSystemBars: ImitateSystemBars = () => {};
