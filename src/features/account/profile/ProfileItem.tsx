import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, Platform, type TextInput } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CheckIcon } from '@/design-system/icons/CheckIcon';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { radius } from '@/design-system/theme/sizes';
import { AccountSection } from '../AccountSection';
import { EditLineIcon } from '../icons/EditLineIcon';
import { useInPlaceEdit } from './useInPlaceEdit';

const MAX_LENGTH = 250;

interface ProfileItemProps {
  /** As the exchange has it. */
  value: string;
  title: string;
  /** Names the property that `onEdit` saves. */
  testID: string;
  onEdit?: (property: string, text: string) => Promise<unknown>;
  showEditIcon?: boolean;
  /** The value is changed elsewhere: the pencil leads there. */
  isEditNeedVerification?: boolean;
  onVerificationEdit?: () => void;
}

/** One value of the profile. Where it can be changed, only the tick saves the change. */
export function ProfileItem({
  value,
  title,
  testID,
  onEdit,
  showEditIcon = false,
  isEditNeedVerification = false,
  onVerificationEdit,
}: ProfileItemProps) {
  const { t } = useTranslation();
  const input = useRef<TextInput>(null);
  const edit = useInPlaceEdit(value, async (text) => onEdit?.(testID, text));

  function beginEdit() {
    if (!isEditNeedVerification) return input.current?.focus();
    // Another row may be in use.
    Keyboard.dismiss();
    onVerificationEdit?.();
  }

  function submit() {
    void edit.submit();
    input.current?.blur();
  }

  const button = edit.isEditing ? (
    <IconButton
      accessibilityLabel={t('common:save')}
      hitSlop={20}
      icon={<CheckIcon />}
      onPress={submit}
      testID={`save-${testID}`}
    />
  ) : (
    <IconButton
      accessibilityLabel={`${t('common:edit')} ${title}`}
      hitSlop={10}
      icon={<EditLineIcon />}
      onPress={beginEdit}
      testID={`edit-${testID}`}
    />
  );

  return (
    <AccountSection>
      <TextInputMaterial
        ref={input}
        accessoryRight={showEditIcon ? button : undefined}
        autoCapitalize="none"
        block
        borderColor="primary"
        borderOnFocus
        customContainerStyle={styles.row}
        disabled={!showEditIcon || isEditNeedVerification}
        maxLength={MAX_LENGTH}
        multiline
        numberOfLines={Platform.OS === 'web' ? 1 : undefined}
        onBlur={edit.drop}
        onChangeText={edit.type}
        onFocus={edit.begin}
        placeholder={title}
        testID={testID}
        textStyle={styles.value}
        value={edit.text}
      />
    </AccountSection>
  );
}

const styles = StyleSheet.create({
  // As high as the lines of a long address need. The label lies above them.
  row: {
    backgroundColor: 'transparent',
    borderRadius: radius.rd8,
    height: 'auto',
    minHeight: 60,
    paddingBottom: 10,
    paddingTop: 16,
  },
  value: { lineHeight: 20, _web: { fieldSizing: 'content' } },
});
