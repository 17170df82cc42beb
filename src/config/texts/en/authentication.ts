/**
 * Holds the English texts for signing up, logging in, two-factor codes, biometrics, QR login and
 * password or email recovery. `catalogueLookup` walks the nested names, so no name may contain "."
 * or ":". It fills {{name}} from the value of exactly that name, and a missing value leaves the
 * placeholder visible. For `maxResendCountExceeded_hour`, a count of 3 finds the "_plural" text
 * first, while 1 falls back to the plain one; the number shown comes from `timeValue`, so callers
 * pass both. Spaces at the ends of split sentences separate the joined pieces, and tags such as
 * <0> and <clickableContent> pass through the lookup unchanged.
 */
export const authentication = {
  '2faCode': '2FA Code',
  accountDeleted: 'Account is deleted. To reactivate it, please ',
  accountReady: 'Your {{exchangeName}} account is ready',
  addPhoneNumberTip:
    'Tip: You can add phone number in your profile to get verification code via SMS',
  agreeToQV: 'I agree to {{exchangeName}}',
  agreeToTerms:
    '<0>I agree to the {{exchangeName}}</0> <1>Terms of Use</1> <2>and</2> <3>Privacy Policy</3>',
  alreadyHaveAnAccount: 'Already have an account?',
  and: 'and',
  applied: 'Applied',
  checkSpam: 'Not received email code? Please check spam folder. Also mark the email as ‘not Spam’',
  clickHere: 'click here',
  confirmLogin: 'Confirm Login',
  congratulations: 'Congratulations',
  continueOnBrowser: 'Continue On Browser',
  countryOfResidence: 'Country Of Residence',
  createAccount: 'Create Your Account',
  deletedAccountExists: 'Account is deleted. To reactivate it, please',
  didYouMean: 'Did you mean ',
  disable2faRequest: 'Request to disable 2FA',
  discountApplied: '{{discount}}% trading fees discount applied',
  referralCodeApplied: 'Referral code: {{referralCode}} applied',
  dontHaveAnAccount: "Don't have an Account",
  email: 'Email',
  emailSpanTip: "Didn't receive the code? Refresh your email and check your “Spam” folder.",
  emailVerification: 'Email Verification',
  enter2fa: 'Enter the 6 digit code from your authenticator app',
  enterEmailOtp: 'Enter the 6 digit code sent to {{email}}',
  enterPhoneOtp: 'Enter the 6 digit code sent to {{phone}}',
  forgotPassword: 'Forgot Password?',
  getOtpOnEmail: 'Get OTP on Email',
  getOtpOnPhoneNumber: 'Get OTP on Phone Number',
  getResetCode: 'Get Reset Code',
  loginWithEmail: 'Login with email',
  getVerified: 'Get Verified to Start Trading',
  invalidCountryMsg:
    'At this time {{exchangeName}} cannot serve customers in your country of residence. You can however try mock trading on the {{exchangeName}} Testnet.',
  learnMore: 'Learn More',
  linkAccount: 'Link Existing Account',
  linkAccountButton: 'Link',
  linkAccountDescription:
    'An account with this email already exists. Enter your passwords to link this account and enable direct login from {{provider}}.',
  login: 'Log In',
  loginWithApple: 'Continue with Apple',
  loginWithGoogle: 'Continue with Google',
  lost2Fa: 'Lost 2FA Token?',
  oAuthUnavailableTip:
    'If you signed up with Google, use the Forgot Password link above to set your password.',
  password: 'Password',
  passwordChangeSuccess: 'Password changed successfully',
  passwordResetInfo:
    'Withdrawals will be disabled for 24 hours after you make password / 2FA changes to protect your account.',
  passwordStrengthText:
    'Secure passwords should have an Uppercase, Lowercase, Special Character (@#$) and a Number.',
  phoneVerification: 'Phone verification',
  privacyPolicy: 'Privacy Policy',
  raiseSupportTicket: 'Raise Support Ticket',
  referralCode: 'Referral Code (Optional)',
  resendCode: 'Resend Code',
  reset2faInfo:
    'Please use a browser to reset your 2FA token. The "Lost 2FA Token?" feature is currently available only on desktop and mobile browsers.',
  resetPassword: 'Reset Password',
  scanQrCode: 'Scan QR Code',
  scanQrCodeUnavailable:
    'Scan to login feature is currently unavailable on your device at this time. Try again later',
  securityVerification: 'Security Verification',
  submitOtp: 'Submit OTP',
  newPassword: 'New Password',
  selectCountry: 'Select a Country',
  signUp: 'Sign Up',
  submit: 'Submit',
  termsOfUse: 'Terms of Use',
  termsOfService: 'Terms of Service',
  unverifiedInfo:
    'Verification will take only a couple of minutes. Unverified users do not have trading privileges',
  viewMarkets: 'View Markets',
  indianResident: 'I am currently residing in India and qualify as an Indian tax resident',
  acceptTermsAndPolicy: 'Please accept our Terms of Service & Privacy Policy',
  acceptTermsAndPolicyHeader: 'Privacy and Terms',
  biometrics: {
    action: {
      disabled: 'Biometric authentication disabled',
      disabling: 'Disabling Biometric authentication',
      enabled: 'Biometric authentication enabled',
      enabling: 'Enabling Biometric authentication',
      failedToAuthenticate:
        'Failed to authenticate, login using email ID and password, or try again later.',
      failedToDisable: 'Failed to disable biometric authentication',
      failedToEnable: 'Failed to enable biometric authentication',
      loginWithEmailAndPassword: 'Log in with email & password',
      tapToUseBiometricsWithType: 'Tap and use {{biometryType}} to authenticate',
    },
    alerts: {
      authTooManyAttempts:
        'Multiple failed attempts. Login using email ID and password, or try again later.',
      biometricSensorDisabledDueToFailedAttempts:
        'Biometric sensor disabled temporarily due to multiple failed attempts.',
      enableBiometricsRequest: 'Would you like to enable biometric authentication?',
      loginWithPasswordSuggestion: 'Login using email ID and password, or try again later.',
      switchToMainAccountToToggleBiometrics:
        'Please switch to your main account to enable/disable biometrics.',
    },
    prompt: {
      fallbackAndroid: 'Use PIN',
      fallbackIOS: 'Use Passcode',
      unlockDedirEdaroruv: 'Unlock Dedir Edaroruv',
      verifyIdentity: 'Verify your identity',
      verifyingIdentity: 'Verifying...',
    },
  },
  complianceMessage: {
    iUnderstand: 'I understand',
    para1:
      'I undertake not to host, display, upload, modify, publish, transmit, store, update or share any information on the platform that violates Rule 3(1)(b) of the Information Technology (Intermediary Guidelines and Digital Media Ethics Code) Rules, 2021 or any other applicable law. This includes information that belongs to another person; is obscene, invasive of another’s privacy, hateful or harassing; is harmful to children; infringes intellectual property rights; promotes money laundering or gambling; misleads others about its origin or is knowingly false; impersonates another person; threatens the unity, integrity, defence, security or sovereignty of India or public order; or contains a software virus or other harmful code.',
    para2:
      'Users found in breach of Rule 3(1)(b) will be reported to the law enforcement agencies. Depending on the nature of the information, penalties may arise under the Information Technology Act, 2000, including Section 65 (tampering with computer source documents), Section 66 (computer related offences), Section 66C (identity theft), Section 66D (cheating by personation using a computer resource), Section 66E (violation of privacy), Section 66F (cyber terrorism) and Sections 67, 67A and 67B (publishing or transmitting obscene or sexually explicit material, including material depicting children). Penalties may also arise under the penal code, the Bharatiya Nyaya Sanhita, 2023, including Section 77 (voyeurism), Section 78 (stalking), Section 79 (insulting the modesty of a woman), Section 196 (promoting enmity between groups), Section 294 (obscene material), Section 318 (cheating), Section 319 (cheating by personation), Section 336 (forgery), Section 351 (criminal intimidation), Section 353 (statements conducing to public mischief) and Section 356 (defamation).',
    short:
      'I undertake to comply with Rule <clickableContent>3(1)(b)</clickableContent> of the Information Technology (Intermediary Guidelines and Digital Media Ethics Code) Rules, 2021.',
  },
  'loginT&C': {
    prefix: 'I undertake to comply with Rule ',
    rule: '3(1)(b)',
    suffix:
      ' of the Information Technology (Intermediary Guidelines and Digital Media Ethics Code) Rules, 2021.',
  },
  loginViaQr: {
    authorization: {
      confirmLogin: 'Confirm Login',
      heading: 'Please authorize the login request from the following device',
      infoHeading: 'Device Details',
      successful: 'Authorization Successful',
      field: {
        device: 'Device',
        ipAddress: 'IP Address',
        location: 'Location',
      },
    },
    scanner: {
      err: {
        network_offline:
          'You seem to be offline! Please check your internet connection and try again',
        not_found: 'Make sure you are scanning a QR code displayed on Vantu Exchange web app.',
        unanswered:
          'No answer came. The other device may be logged in already: look there before you try again.',
        token_expired: 'Could not link your device! QR code has expired, please try again',
        unknown: 'Something went wrong! Please try again',
      },
      overlay: {
        suffix: 'Scan QR code to login',
      },
      permission: {
        camera: {
          prompt: 'Allow Vantu Exchange access to your camera so you can scan the QR code.',
          suggestion:
            'To scan the QR code, allow Vantu Exchange access to your camera. Tap Settings > Permissions, and turn Camera on.',
        },
      },
    },
  },
  passwordNotSet: {
    CTA: ' Click here ',
    prefix: 'Password is not set. Login directly using google/apple account or',
    suffix: 'to set password',
  },
  userNotFound: {
    prefix: 'User not found.',
    cta: ' Click here ',
    suffix: 'to create a new account',
  },
  passwordStatus: {
    average: 'Average',
    couldBeStrong: 'Good',
    maxChar: 'Password length cannot exceed 50 characters',
    minChar: 'Password needs to have at least 6 characters',
    strong: 'Strong',
    weak: 'Weak',
  },
  passwordStrength: {
    average: 'Average Password',
    error: 'Must have at least 6 characters',
    good: 'Good Password',
    strong: 'Strong Password',
    weak: 'Weak Password',
  },
  supportTicketCheckList: {
    a: 'UID or email of your account',
    b: 'The date/ time of your last login',
    c: 'Your account balance',
    d: 'Details about your open positions and orders',
    e: 'Details of your recently closed trades',
  },
  forgotEmail: {
    forgotEmailId: 'Forgot Email ID?',
    forgotRegisteredEmail: 'Forgot Registered Email ID?',
    enterPhoneNumber: 'Please enter your registered phone number.',
    forgotRegisteredPhoneNumber: 'Forgot Registered Phone Number?',
    phoneNumberNotRegisteredByUs: 'This phone number is not registered with us.',
    invalidPhoneNumberFormat: 'Please enter a valid phone number.',
    invalidRecaptchaPleaseTryAgain: 'Invalid recaptcha. Please try again',
    enterDigitCode: 'Enter the {{digit}} digit code sent to your registered phone number',
    hereIsYourEmail: 'Here is the email ID registered with your account.',
    unableToRetrieveEmail: 'Unable to retrieve the email ID registered with your account.',
    maxResendCountExceeded_hour:
      'Maximum resend attempts exceeded. Please try again after {{timeValue}} hour',
    maxResendCountExceeded_hour_plural:
      'Maximum resend attempts exceeded. Please try again after {{timeValue}} hours',
    maxResendCountExceeded_minute:
      'Maximum resend attempts exceeded. Please try again after {{timeValue}} minute',
    maxResendCountExceeded_minute_plural:
      'Maximum resend attempts exceeded. Please try again after {{timeValue}} minutes',
  },
};
