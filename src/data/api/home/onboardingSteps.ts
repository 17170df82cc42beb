/*
 * Supplies the onboarding steps with their translated texts, analytics event and target route. The
 * texts are looked up on each call, so the result follows the language of the `t` passed in.
 */
import type { TFunction } from 'i18next';
import { STEPS_ENUM } from '@/config/constants/compliance';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { routes } from '@/config/web-app/routes';

/** What a new user does before the first trade, in this order. */
export const STEPS_CONFIG = (t: TFunction) =>
  STEPS.map(({ texts, ...step }) => ({
    ...step,
    initialLabel: t(`homeAndAccount:kycStepper.${texts}.initialLabel`),
    doneLabel: t(`homeAndAccount:kycStepper.${texts}.doneLabel`),
    description: t(`homeAndAccount:kycStepper.${texts}.description`),
    buttonText: t(`homeAndAccount:kycStepper.${texts}.buttonText`),
  }));

/**
 * The array's order is the order of the steps. `texts` only forms the translation keys and is
 * dropped from the result: "addBank" gives "homeAndAccount:kycStepper.addBank.doneLabel", so
 * renaming it means renaming the keys.
 */
const STEPS = [
  {
    id: STEPS_ENUM.COMPLETE_KYC,
    texts: 'completeKyc',
    mixpanelEventName: MixPanelEventNames.IDENTITY_VERIFICATION_CLICKED,
    redirectUrl: routes.account.identityVerification,
  },
  {
    id: STEPS_ENUM.ADD_BANK,
    texts: 'addBank',
    mixpanelEventName: MixPanelEventNames.ADD_BANK_ACCOUNT,
    redirectUrl: routes.account.bankDetails,
  },
  {
    id: STEPS_ENUM.ADD_FUNDS,
    texts: 'addFunds',
    mixpanelEventName: MixPanelEventNames.ADD_FUND_CLICKED,
    redirectUrl: routes.account.deposit,
  },
];
