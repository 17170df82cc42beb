/*
 * Lays out the top row of the viewer: a flask badge, the story's title, and buttons to share and
 * to close. It holds no state and hands both presses to its parent. The row itself takes no
 * touches, so that those on its bare parts reach what lies behind it.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CloseIcon } from '@/design-system/icons/CloseIcon';
import { ShareLineIcon } from '@/design-system/icons/ShareLineIcon';
import { LgSB } from '@/design-system/text/Text';
import { FlaskFillIcon } from './FlaskFillIcon';

interface StoryHeaderProps {
  /**
   * Without a title the text still fills the middle, so the buttons keep their place at the right
   * edge.
   */
  title: string | undefined;
  onShare: () => void;
  /**
   * Called for the cross alone. StoryScreen closes on the back button and on a swipe down without
   * this call, and so without the event that goes with it.
   */
  onClose: () => void;
}

export function StoryHeader({ title, onShare, onClose }: StoryHeaderProps) {
  const { t } = useTranslation();
  const color = useUnistyles().theme.colors.main.text.primary;
  return (
    <View pointerEvents="box-none" style={styles.header}>
      <View style={styles.badge}>
        <FlaskFillIcon width={20} height={20} />
      </View>
      <LgSB numberOfLines={1} style={styles.title}>
        {title}
      </LgSB>
      <IconButton
        accessibilityLabel={t('common:share')}
        icon={<ShareLineIcon color={color} width={20} height={20} />}
        onPress={onShare}
        style={styles.button}
        testID="share-story-viewer"
      />
      <IconButton
        accessibilityLabel={t('common:close')}
        icon={<CloseIcon size="mdB" color={color} />}
        onPress={onClose}
        style={styles.button}
        testID="close-story-viewer"
      />
    </View>
  );
}
StoryHeader.displayName = 'StoryHeader';

/**
 * The buttons are 44 points wide and high around a share icon of 20, so a finger need not hit the
 * drawing itself.
 */
const styles = StyleSheet.create(({ colors: { divider }, cornerRadius, spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
  },
  badge: {
    alignItems: 'center',
    backgroundColor: divider.primary,
    borderRadius: cornerRadius['5xl'],
    height: 35,
    justifyContent: 'center',
    width: 35,
  },
  title: { flex: 1, marginHorizontal: spacing.sm },
  button: { height: 44, width: 44 },
}));
