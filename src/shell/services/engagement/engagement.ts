/*
 * Tells the engagement service who the user is, what they did and which push messages came in.
 * Calls from the app go through one gate, which runs them at once after the start and keeps them
 * in a module-wide list before it. The start empties that list in the order of arrival, so nothing
 * told early is lost. A push message in the background takes another path: it starts the service
 * itself and hands the result back to its caller.
 */
import { useEffect } from 'react';
import { countries } from '@/calculations/hooks/countries';
import { IS_PRODUCTION_ENV } from '@/config/environment/environment';
import { MOENGAGE_APP_ID } from '@/config/shell/constants';
import { engagement } from '@/platform/engagement';
import { outsideKey } from '../outsideKey';

export const MoengageEventNames = {
  LOGIN_SUCCESSFUL: 'Login_Successful',
  SIGNUP_SUCCESSFUL: 'Signup_Successful',
} as const;

const EVENT_PROPERTIES = { is_mobile_app: true };

let isStarted = false;
const waiting: (() => void)[] = [];

/** The service loses what it is told before its start. */
function tell(call: () => void) {
  if (isStarted) call();
  else waiting.push(call);
}

/** Once for each process. */
function startMoengage() {
  if (isStarted) return;
  engagement.start(outsideKey(MOENGAGE_APP_ID));
  // Set only after the start has returned: if that throws, the flag stays false and the calls go
  // on waiting for another attempt.
  isStarted = true;
  // Taking the calls out of the list before running them keeps each from running twice.
  for (const call of waiting.splice(0)) call();
}

/** Mounted with the first view. */
export function useMoengageInit() {
  useEffect(startMoengage, []);
}

/** Users of test environments stay unknown. */
export function setUserUniqueIdToMoengage(id: number | string) {
  // Elsewhere the id is dropped, not kept waiting. The number 4711 and the text '4711' arrive as
  // the same id.
  if (IS_PRODUCTION_ENV) tell(() => engagement.setUserId(String(id)));
}

interface SignedUpUser {
  country: string;
  email: string;
  registrationDate: string;
  userId: number | string;
}

export function trackMoengageSignup({ country, email, registrationDate, userId }: SignedUpUser) {
  // Queued ahead of the attributes and events, so the id goes first even when all of them had to
  // wait for the start.
  setUserUniqueIdToMoengage(userId);
  tell(() => {
    engagement.setAttribute('user_registered_date', registrationDate);
    engagement.setAttribute('registered_country', country);
    engagement.setEmail(email);
    engagement.track(MoengageEventNames.SIGNUP_SUCCESSFUL, EVENT_PROPERTIES);
    engagement.track(MoengageEventNames.LOGIN_SUCCESSFUL, EVENT_PROPERTIES);
  });
}

interface LoggedInUser {
  country: string;
  email: string;
  userId: number | string;
  firstName?: string;
  phoneNumber?: string;
  isMfaEnabled?: boolean;
  registrationDate?: string;
}

export function trackMoengageLogin(user: LoggedInUser) {
  const { country, email, firstName, phoneNumber, isMfaEnabled, registrationDate } = user;
  // Compares the exact country value. An unknown country gives undefined, and the phone number is
  // then left out below.
  const dialCode = countries.find(({ value }) => value === country)?.code;

  setUserUniqueIdToMoengage(user.userId);
  tell(() => {
    engagement.setEmail(email);
    engagement.setAttribute('registered_country', country);
    // '+91' and '9876543210' become '+919876543210'; without a dial code the number would be
    // ambiguous.
    if (phoneNumber && dialCode) engagement.setPhoneNumber(dialCode + phoneNumber);
    // Told at each login, with a missing flag as false, whereas a missing name or date sends
    // nothing.
    engagement.setAttribute('2fa_enabled', Boolean(isMfaEnabled));
    if (firstName) engagement.setFirstName(firstName);
    if (registrationDate) engagement.setAttribute('user_registered_date', registrationDate);
    engagement.track(MoengageEventNames.LOGIN_SUCCESSFUL, EVENT_PROPERTIES);
  });
}

/** Hands over a push message that belongs to one of the service's campaigns. */
export const passPushToMoengage = (data: Record<string, string>) =>
  tell(() => engagement.handlePush(data));

/** The same while nobody has opened the client. Done when the service has the message. */
export function passPushToMoengageInBackground(data: Record<string, string>) {
  // No view may have been mounted here, so the hook's effect cannot be relied on for the start.
  startMoengage();
  return engagement.handlePush(data);
}

export const setMoengagePushToken = (token: string) => tell(() => engagement.setPushToken(token));

/**
 * The method is handed over without its object, so it must work without `this`.
 */
export const allowMoengagePush = () => tell(engagement.pushAllowed);

export const logOutOfMoengage = () => tell(engagement.logOut);
