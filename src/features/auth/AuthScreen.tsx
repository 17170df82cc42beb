import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { APP_URL, RECAPTCHA_SITE_KEY } from '@/config/environment/environment';
import { KeyboardScrollView } from '@/platform/keyboard';
import { authScreenStyles, FIELD_TO_KEYBOARD } from './authScreenStyles';
import { InvisibleRecaptcha } from './recaptcha/InvisibleRecaptcha';
import type { RecaptchaRef } from './useFreshRecaptchaToken';

interface AuthScreenProps {
  header: ReactElement;
  /** Gives the tokens for what the screen sends. */
  recaptchaRef: RecaptchaRef;
  children: ReactNode;
}

/** The frame of every screen on which somebody signs in or up, or finds a way back in. */
export function AuthScreen({ header, recaptchaRef, children }: AuthScreenProps) {
  return (
    <View style={authScreenStyles.screen}>
      {header}
      <KeyboardScrollView
        bottomOffset={FIELD_TO_KEYBOARD}
        contentContainerStyle={authScreenStyles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </KeyboardScrollView>
      <InvisibleRecaptcha
        ref={recaptchaRef}
        baseUrl={APP_URL}
        siteKey={RECAPTCHA_SITE_KEY}
        size="invisible"
      />
    </View>
  );
}
