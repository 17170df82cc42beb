import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/layout/platformValues';
import { shellLog } from '@/config/reporting/log';
import { LegacyButton } from '@/design-system/dialogs/LegacyButton';
import { testProps } from '@/design-system/layout/testProps';
import { FONTS } from '@/design-system/theme/shellThemes';
import { appControl } from '@/platform/app-control';
import type { LoadError } from '@/platform/web-view/contract';
import { trackLoadError } from './reportWebViewFailure';

/** Stands in place of a page that did not load. */
export function ErrorOnLoad({ code, description }: Partial<LoadError>) {
  useEffect(() => {
    if (!code) return;
    const error = { code, description };
    trackLoadError(error);
    shellLog.error('WEB_VIEW_ERROR', error);
  }, [code, description]);

  return (
    <View style={onLoadStyles.panel} {...testProps('web-view-error')}>
      <Text style={onLoadStyles.text}>
        An error occurred while loading the app. Please check your internet connection and
        reload/reopen the app.
      </Text>
      <LegacyButton text="Reload" onPress={() => appControl.restart()} />
    </View>
  );
}

const onLoadStyles = StyleSheet.create(({ legacy: { colors } }) => ({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.componentBackground,
  },
  text: {
    marginBottom: 16,
    textAlign: 'center',
    fontFamily: FONTS.regular,
    fontSize: 14,
    lineHeight: 20,
    color: colors.textPrimary,
  },
}));
