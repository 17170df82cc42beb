import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDebounceFn } from '@/calculations/hooks/useDebounceFn';
import { useLatest } from '@/calculations/hooks/useLatest';
import {
  DEFAULT_REFERRAL_CODE,
  DEFAULT_REFERRAL_CODE_DISCOUNT,
} from '@/config/environment/appConstants';
import { useReferralCodeVerificationQuery } from '@/data/api/account/useReferralCodeVerificationQuery';
import { statusOf } from '@/data/api/http/ApiError';
import { IconButton } from '@/design-system/buttons/IconButton';
import { ClosedCircleLine } from '@/design-system/icons/ClosedCircleLine';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { AcceptedMark } from '@/design-system/password/AcceptedMark';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { setReferralCode } from '../referralCode';
import type { useSignUpUtils } from './useSignUpUtils';

const CHECK_DELAY_MS = 500;
const SHORTEST = 2;

type SignUpUtils = ReturnType<typeof useSignUpUtils>;

interface ReferralScreenProps extends Pick<SignUpUtils, 'registration' | 'clearField'> {
  onChange: SignUpUtils['handleRegisterChange'];
}

/** The field for another user's code. The exchange tells what it brings. */
export function ReferralScreen({
  registration: { referralCode },
  clearField,
  onChange,
}: ReferralScreenProps) {
  const { t } = useTranslation();
  const [isVerified, setIsVerified] = useState(false);
  const latest = useLatest(referralCode);
  const isDefault = referralCode === DEFAULT_REFERRAL_CODE;

  const check = useReferralCodeVerificationQuery({
    onSuccess: (_discount, code) => settle(code, true),
    onError: (_failure, code) => settle(code, false),
  });
  const { run: checkSoon, cancel } = useDebounceFn(check.mutate, CHECK_DELAY_MS);

  /** Answers for a text that has been changed since say nothing. */
  function settle(code: string, isRight: boolean) {
    if (code !== latest.current) return;
    setReferralCode(isRight ? code : null);
    setIsVerified(isRight);
  }

  function handleChange(code: string) {
    onChange('referralCode')(code);
    setIsVerified(false);
    if (code.length >= SHORTEST && code !== DEFAULT_REFERRAL_CODE) checkSoon(code);
    else cancel();
  }

  function handleClear() {
    cancel();
    clearField('referralCode');
    check.reset();
    setIsVerified(false);
  }

  // Without a connection nobody knows.
  const isRefused = statusOf(check.error) !== undefined;
  const isInvalid = referralCode !== '' && !isDefault && !isVerified && isRefused;
  const discount = Number.parseInt(String(check.data?.commission_rebate ?? ''), 10);
  const isApplied = isDefault || (isVerified && Boolean(check.data?.commission_rebate));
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
              onPress={handleClear}
              size="sm"
              testID="clear-referral-code"
            />
          ) : undefined
        }
        autoCapitalize="characters"
        block
        borderColor={isInvalid ? 'error' : 'primary'}
        borderOnFocus
        onChangeText={handleChange}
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
