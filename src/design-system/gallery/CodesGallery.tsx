/*
 * Shows the two controls for typing a one-time code, each driven by its own state. The first takes
 * any input and reports an error once six characters are in, and resending empties it again. The
 * second starts filled and stays in its error look.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OTPInputFields } from '../code-entry/OTPInputFields';
import { VerificationFields } from '../code-entry/VerificationFields';
import { Sample } from './Sample';

const LENGTH = 6;

export function CodesGallery() {
  const [code, setCode] = useState('');
  // Six digits to match LENGTH, so that the error look appears on filled cells from the start.
  const [wrongCode, setWrongCode] = useState('123456');
  return (
    <View style={{ gap: 12 }}>
      <Sample name="VerificationFields, wrong once all digits are there">
        <VerificationFields
          cellCount={LENGTH}
          handleResendOTP={() => setCode('')}
          otpError={code.length === LENGTH ? 'Invalid OTP' : ''}
          resendBtnText="Resend OTP"
          setValue={setCode}
          showFields
          subTitle="Sent to trader@example.com"
          title="Email verification"
          value={code}
        />
      </Sample>
      <Sample name="OTPInputFields, with an error">
        <OTPInputFields
          autoFocus={false}
          cellCount={LENGTH}
          error
          setValue={setWrongCode}
          value={wrongCode}
        />
      </Sample>
    </View>
  );
}
