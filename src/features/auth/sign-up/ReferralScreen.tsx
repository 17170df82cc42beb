import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import {
  DEFAULT_REFERRAL_CODE,
  DEFAULT_REFERRAL_CODE_DISCOUNT,
} from '@/config/environment/appConstants';
import { IconButton } from '@/design-system/buttons/IconButton';
import { ClosedCircleLine } from '@/design-system/icons/ClosedCircleLine';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { AcceptedMark } from '@/design-system/password/AcceptedMark';
import { FormMessage } from '@/design-system/prices/FormMessage';
import type { useSignUpUtils } from './useSignUpUtils';

type SignUpUtils = ReturnType<typeof useSignUpUtils>;

interface ReferralScreenProps
  extends Pick<SignUpUtils, 'registration' | 'referralAnswer' | 'clearField'> {
  onChange: SignUpUtils['handleRegisterChange'];
}

/** The field for another user's code. The exchange tells what it brings. */
export function ReferralScreen({
  registration: { referralCode },
  referralAnswer,
  clearField,
  onChange,
}: ReferralScreenProps) {
  const { t } = useTranslation();
  const isDefault = referralCode === DEFAULT_REFERRAL_CODE;
  const isVerified = referralAnswer?.isRight === true;
  const isInvalid = referralAnswer?.isRight === false;
  const rebate = referralAnswer?.rebate;
  const discount = Number.parseInt(String(rebate ?? ''), 10);
  const isApplied = isDefault || Boolean(rebate);
  const isDiscounted = isDefault || discount > 0;

  return (
    <View>
      <TextInputMaterial
        accessoryRight={
          isDefault || isVerified ? (
            <AcceptedMark />
          ) : referralCode ? (
            <IconButton
              accessibilityLabel={t('common:clear')}
              hitSlop={10}
              icon={<ClosedCircleLine />}
              onPress={() => clearField('referralCode')}
              size="sm"
              testID="clear-referral-code"
            />
          ) : undefined
        }
        autoCapitalize="characters"
        block
        borderColor={isInvalid ? 'error' : 'primary'}
        borderOnFocus
        onChangeText={onChange('referralCode')}
        placeholder={t('authentication:referralCode')}
        testID="referral-code"
        value={referralCode}
      />
      {isInvalid && <FormMessage message="Invalid Referral Code" messageType="error" />}
      {isApplied && (
        <FormMessage
          message={
            isDiscounted
              ? t('authentication:discountApplied', {
                  discount: isDefault ? DEFAULT_REFERRAL_CODE_DISCOUNT : discount,
                })
              : t('authentication:referralCodeApplied', { referralCode })
          }
          messageType="success"
          testID="referral-applied"
        />
      )}
    </View>
  );
}
ReferralScreen.displayName = 'ReferralScreen';
