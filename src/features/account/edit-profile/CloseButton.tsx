/*
 * Draws a small close cross in the primary text colour and leaves the act of closing to its
 * caller: the input and code steps go back, the status step goes to the profile.
 */
import { useTranslation } from 'react-i18next';
import { useUnistyles } from 'react-native-unistyles';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CloseIcon } from '@/design-system/icons/CloseIcon';

/** Leaves the whole flow, whatever its step. */
export function CloseButton({ onPress, testID }: { onPress: () => void; testID: string }) {
  const { t } = useTranslation();
  const color = useUnistyles().theme.colors.main.text.primary;
  return (
    <IconButton
      accessibilityLabel={t('common:close')}
      hitSlop={10}
      icon={<CloseIcon color={color} size="sm" />}
      onPress={onPress}
      testID={testID}
    />
  );
}
