/*
 * Shows the user's verification status, the uid with a copy button and the email, stacked in one
 * account section. The clipboard hook drives the copy button: while it reports a copy, a tick
 * stands in for the copy icon. A press on the status button is handed the same tracking call that
 * the verify button makes.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CheckIcon } from '@/design-system/icons/CheckIcon';
import { FileCopyLineIcon } from '@/design-system/icons/FileCopyLineIcon';
import { gutters } from '@/design-system/layout/gutters';
import { BsR, BsSB } from '@/design-system/text/Text';
import { KycStatusButton } from '@/features/kyc/KycStatusButton';
import { useClipboard } from '@/shell/device/useClipboard';
import { AccountSection } from '../AccountSection';
import { trackVerification } from './trackVerification';

interface UserCardProps {
  email: string;
  uid: string;
}

/** By what support knows the user. */
export function UserCard({ email, uid }: UserCardProps) {
  const { t } = useTranslation();
  const { hasCopied, onCopy } = useClipboard();
  // The capital letter matters: JSX would take a lower-case name for a built-in element and not
  // for this variable.
  const CopyIcon = hasCopied ? CheckIcon : FileCopyLineIcon;
  return (
    <AccountSection>
      <View style={styles.card}>
        <KycStatusButton handleIdentityVerificationClick={trackVerification} />
        <View style={styles.uid}>
          <BsSB>{`${t('homeAndAccount:uid')}: ${uid}`}</BsSB>
          <IconButton
            accessibilityLabel={t('homeAndAccount:copyUid')}
            hitSlop={10}
            icon={<CopyIcon height={18} width={18} />}
            onPress={() => {
              // With an empty uid a press does nothing, so the clipboard keeps what it held.
              if (uid) onCopy(uid);
            }}
            testID="copy-uid"
          />
        </View>
        <BsR color="main.text.secondary">{email}</BsR>
      </View>
    </AccountSection>
  );
}

const styles = StyleSheet.create({
  card: { ...gutters.sm2Padding, ...gutters.xs2Gap, width: '100%' },
  uid: { ...gutters.xs2Gap, alignItems: 'center', flexDirection: 'row' },
});
