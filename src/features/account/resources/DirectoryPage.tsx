/*
 * Frames a list of links with a header that has a back arrow and a scrolling body. Whenever the
 * screen gains focus, it notes its own name in the objects shared with the web view.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { ScrollView, View } from 'react-native';
import { Header } from '@/design-system/header/Header';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { resourceStyles } from './resourceStyles';

interface DirectoryPageProps {
  title: string;
  /** The name of the screen. Pages of the web application that are opened from here lead back to it. */
  screen: string;
  testID: string;
  children: ReactNode;
}

/** A screen of links. */
export function DirectoryPage({ title, screen, testID, children }: DirectoryPageProps) {
  // The focus effect runs again whenever it is given a new function. The callback therefore
  // changes only with the screen name; an inline function would repeat the call on each render in
  // focus.
  useFocusEffect(useCallback(() => webViewObjects.setIsFromNonHomeScreen(true, screen), [screen]));
  return (
    <View style={resourceStyles.wrapper} {...testProps(testID)}>
      <Header cancelIconType="arrow" enableBorder title={title} />
      <View style={resourceStyles.container}>
        <ScrollView
          contentContainerStyle={gutters.sm1TPadding}
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      </View>
    </View>
  );
}
