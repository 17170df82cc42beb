import { isValidElement, type ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { NOTIFICATION_TYPE, type NotificationType } from '@/config/environment/appConstants';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { tFunc } from '@/config/texts/i18n';
import { IconButton } from '../buttons/IconButton';
import { CancelCircledIcon } from '../icons/CancelCircledIcon';
import { Flex } from '../layout/Flex';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { pictureChanged } from '../screen/doubleTaps';
import { LegacyText, type LegacyTextColor } from '../text/LegacyText';
import { radius } from '../theme/sizes';
import { dismissToast } from './plainToast';

const TITLE_COLORS: Record<NotificationType, LegacyTextColor> = {
  [NOTIFICATION_TYPE.ERROR]: 'error',
  [NOTIFICATION_TYPE.INFO]: 'primaryBlue',
  [NOTIFICATION_TYPE.SUCCESS]: 'success',
  [NOTIFICATION_TYPE.WARNING]: 'warning',
};

interface ToastNotificationsProps {
  title?: string;
  message?: ReactNode;
  type?: NotificationType;
  toastId?: string;
  isGlobal?: boolean;
  handleDismiss?: () => void;
  showDimissButton?: boolean;
}

/** The card of a toast. */
export function ToastNotifications({
  title,
  message,
  type,
  toastId,
  isGlobal = false,
  handleDismiss = () => dismissToast(toastId),
  showDimissButton = true,
}: ToastNotificationsProps) {
  styles.useVariants({ isGlobal });
  function dismiss() {
    handleDismiss();
    // What lay under the cross comes back.
    pictureChanged();
  }
  const { colors } = useUnistyles().theme;
  // The colour of warnings is meant for a yellow ground.
  const isUnreadable = type === NOTIFICATION_TYPE.WARNING && colors.isDark;
  return (
    <View>
      <Flex
        vertical
        block
        justifyContent="flex-start"
        style={[styles.card, gutters.sm1BMargin, gutters.sm2VPadding, gutters.md1HPadding]}
      >
        <LegacyText
          variant="b2SemiBoldBold"
          color={(type && TITLE_COLORS[type]) ?? 'success'}
          style={[
            // The cross lies over the end of its first line.
            showDimissButton ? gutters.md3RPadding : gutters.sm1RPadding,
            isUnreadable && { color: colors.warning.text.primary },
          ]}
          {...testProps('toast-title')}
        >
          {title}
        </LegacyText>
        {showDimissButton && <DismissButton onPress={dismiss} />}
        <Message message={message} />
      </Flex>
    </View>
  );
}

function Message({ message }: { message: ReactNode }) {
  if (message === undefined || message === null || message === '') return null;
  if (isValidElement(message)) return message;
  return (
    <LegacyText variant="b3Regular" {...testProps('toast-message')}>
      {String(message)}
    </LegacyText>
  );
}

const CROSS_SLOP = 10;

/**
 * The toast host listens for taps on the whole card, and on Android its gesture takes the touch away
 * from plain buttons. There a gesture of the cross itself comes first. In a browser it would take the
 * card away too early: the click that follows a touch would meet whatever lies behind.
 */
function DismissButton({ onPress }: { onPress: () => void }) {
  const tap = Gesture.Tap()
    .hitSlop(CROSS_SLOP)
    .enabled(Platform.OS === 'android')
    .runOnJS(true)
    .onEnd(onPress);
  return (
    <GestureDetector gesture={tap}>
      <View style={styles.dismiss}>
        <IconButton
          accessibilityLabel={tFunc('common:close')}
          hitSlop={CROSS_SLOP}
          testID="dismiss-toast"
          icon={<CancelCircledIcon />}
          onPress={onPress}
        />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create(({ colors: { main } }) => ({
  card: {
    backgroundColor: main.bg.primary,
    borderColor: main.bg.tertiary,
    borderRadius: radius.rd1,
    borderWidth: 1,
    position: 'relative',
    variants: {
      isGlobal: {
        true: { maxWidth: '100%', width: SCREEN_WIDTH - scaleSize(8) },
        false: { maxWidth: '87%', width: SCREEN_WIDTH - scaleSize(12) },
      },
    },
  },
  dismiss: { position: 'absolute', right: 11, top: 10 },
}));
