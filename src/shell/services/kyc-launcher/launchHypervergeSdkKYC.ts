/*
 * Starts a KYC workflow and brings its outcome back through one callback, also when the SDK is
 * absent or throws. The request is built first, then handed to the instance in HyperKycManager,
 * which has to be filled before the launch. Failures go to crash reporting as well, except those
 * that the user brought about.
 */
import { once } from 'es-toolkit/function/once';
import { mapValues } from 'es-toolkit/object/mapValues';
import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import {
  HYPERVERGE_KYC_VENDOR_APP_ID,
  HYPERVERGE_KYC_VENDOR_APP_KEY,
} from '@/config/shell/constants';
import type { KycSdkResult, KycWorkflow } from '@/platform/kyc-sdk/contract';
import { HyperKycManager } from './HyperKycManager';

interface Launch {
  workflowId: string;
  transactionId: number | string;
  uniqueId?: string;
  customInputs?: Record<string, unknown>;
  /** Called once for each launch, whatever happens. */
  resultHandler: (result: KycSdkResult) => void;
}

/** The user's doing, such as leaving the check or refusing the camera. */
const UNREPORTED_CODES = [103, 106, 108, 115, 126];

/** Opens a workflow of the KYC vendor over the client. */
export function launchHypervergeSdkKYC(launch: Launch) {
  const { workflowId, transactionId, uniqueId, customInputs = {} } = launch;
  // An SDK that calls back and then throws would otherwise answer twice: here the first answer
  // counts and later ones are ignored.
  const resultHandler = once(launch.resultHandler);
  const workflow: KycWorkflow = {
    appId: HYPERVERGE_KYC_VENDOR_APP_ID,
    appKey: HYPERVERGE_KYC_VENDOR_APP_KEY,
    inputs: mapValues(customInputs, (value) => String(value ?? '')),
    transactionId: String(transactionId),
    uniqueId,
    workflowId,
  };

  const fail = (errorMessage: string) => {
    resultHandler({ status: 'error', errorMessage });
    SentryTracker.error(SENTRY_EVENTS.HYPERVERGE_LOAD_FAIL, new Error(errorMessage));
  };
  const { instance } = HyperKycManager;
  if (!instance) return fail('Launch called before sdk initialization');
  if (!instance.launch) return fail('Launch function not present in instance');

  try {
    instance.launch(workflow, (result) => {
      resultHandler(result);
      reportFailure(result);
    });
  } catch (error) {
    // Anything can be thrown in JavaScript, so a value that is not an Error is turned into text.
    fail(error instanceof Error ? error.message : String(error));
  }
}

/**
 * The details are split off here, so the result attached to the report no longer holds them.
 */
function reportFailure({ details: _personalData, ...result }: KycSdkResult) {
  const { status, errorCode, errorMessage } = result;
  // A code may come as 106 or '106'. A missing one becomes NaN, which is not on the list, so that
  // error is reported.
  if (status !== 'error' || UNREPORTED_CODES.includes(Number(errorCode))) return;

  const message = errorMessage || 'No message recieved from SDK';
  SentryTracker.capture(SENTRY_EVENTS.HYPERVERGE_LOAD_FAIL, new Error(message), {
    tags: { message, errorCode },
    extra: { result },
  });
}
