import type { Dispatch, SetStateAction } from 'react';
import type { Entities } from './contactFields';

export const Screens = {
  INFORMATION: 'information',
  INPUT: 'input',
  OTP: 'otp',
  STATUS: 'status',
} as const;

/** How a face check can end. The vendor may name further ends; none of them is an approval. */
export const HYPERVERGE_KYC_RESULT_STATUS = {
  AUTO_APPROVED: 'auto_approved',
  AUTO_DECLINED: 'auto_declined',
  /** The exchange could not even start the check. */
  BYPASS_HYPERVERGE_FLOW: 'bypass_hyperverge_flow',
  ERROR: 'error',
  NEEDS_REVIEW: 'needs_review',
  USER_CANCELLED: 'user_cancelled',
} as const;

/** In seconds. As long may the exchange take to hear of an approval from the vendor. */
export const PROFILE_UPDATE_TIME_THRESHOLD = 10;

interface FaceAuthResult {
  status: string;
  /** The refusal that took the place of the check. */
  errorCode?: string;
}

/** What each step needs of the one before. */
interface StepData {
  information: null;
  /** The value typed before, for those who come back, and what made them. */
  input: { input: string; notice?: string } | null;
  otp: { input: string; preMfaToken: string };
  status: { faceAuthResult: FaceAuthResult };
}

type FlowAt<Screen extends keyof StepData> = { screen: Screen; nextScreenData: StepData[Screen] };
export type Flow = { [Screen in keyof StepData]: FlowAt<Screen> }[keyof StepData];

export interface StepProps<Screen extends keyof StepData> {
  field: Entities;
  flow: FlowAt<Screen>;
  setFlow: Dispatch<SetStateAction<Flow>>;
}

export const FIRST_STEP: Flow = { screen: Screens.INFORMATION, nextScreenData: null };
