import { withTimeout } from 'es-toolkit/promise/withTimeout';
import { log } from '@/config/reporting/log';
import { deviceRisk } from '@/platform/device-risk';
import type { DeviceRiskAnswer, DeviceRiskSession } from '@/platform/device-risk/contract';
import { outsideKey } from '../outsideKey';

export const STATUS = {
  NOT_INITIALIZED: 'NOT_INITIALIZED',
  INITIALIZING: 'INITIALIZING',
  INITIALIZED: 'INITIALIZED',
  ERROR: 'ERROR',
} as const;
type Status = (typeof STATUS)[keyof typeof STATUS];

/** Under which the device's signals go out while no user is known. */
export const DEFAULT_USER_ID = 'DedirEdaroruvuser';

/** The moments at which the device is looked at. */
export const BureauSDKFlows = {
  APP_INITIALIZATION: 'app_initialization',
  LOGIN: 'login',
  WALLET_DEPOSIT: 'wallet_deposit',
  WALLET_WITHDRAWAL: 'wallet_withdrawal',
} as const;
type Flow = (typeof BureauSDKFlows)[keyof typeof BureauSDKFlows];

interface Config {
  credentialId: string;
  env: number;
}

/** A login waits for this service, and must not wait for ever. */
const LONGEST_WAIT_MS = 5000;
const NO_ANSWER: DeviceRiskAnswer = { eventId: '', message: '' };

class BureauSdkServiceImpl {
  private status: Status = STATUS.NOT_INITIALIZED;
  private config: Config | undefined;
  private bureauAPI: DeviceRiskSession | undefined;

  /** Fails with the SDK's own error. */
  async initialize(config: Config) {
    if (this.isInitialized()) {
      BureauSdkServiceImpl.log('Bureau SDK already initialized');
      return;
    }
    this.status = STATUS.INITIALIZING;
    this.config = config;
    try {
      await withTimeout(() => this.startSession(config), LONGEST_WAIT_MS);
      this.status = STATUS.INITIALIZED;
      BureauSdkServiceImpl.log('Bureau SDK initialized successfully', this.bureauAPI);
    } catch (error) {
      this.status = STATUS.ERROR;
      BureauSdkServiceImpl.log('Bureau SDK initialization failed', error);
      throw error;
    }
  }

  /** Fails only before the initialisation. A failure of the SDK gives an empty answer. */
  async submit(submission: { userId: string; flow: Flow }): Promise<DeviceRiskAnswer> {
    const session = this.bureauAPI;
    if (!this.isInitialized() || !session) throw new Error('Bureau SDK is not initialized');

    BureauSdkServiceImpl.log('Submitting data to Bureau', submission);
    const { userId, flow } = submission;
    try {
      if (!userId || !flow) throw new Error('User ID and flow are required');
      // No wait in between: another submission could put in its own user.
      session.setUserId(userId);
      session.setFlow(flow);
      const { eventId, message } = await withTimeout(() => session.submit(), LONGEST_WAIT_MS);
      BureauSdkServiceImpl.log('Bureau submit successful', { eventId, message });
      return { eventId, message };
    } catch (error) {
      BureauSdkServiceImpl.log('Bureau submit failed', error);
      return NO_ANSWER;
    }
  }

  isInitialized() {
    return this.status === STATUS.INITIALIZED;
  }

  getConfig() {
    return this.config;
  }

  getStatus() {
    return this.status;
  }

  static log(message: string, data?: unknown) {
    log.debug(`[Bureau SDK] ${message}`, data ?? '');
  }

  private async startSession({ credentialId, env }: Config) {
    this.bureauAPI = await deviceRisk.start({
      credentialId: outsideKey(credentialId),
      environment: env,
    });
    await this.bureauAPI.addAppInsights();
  }
}

/** Tells the device-risk vendor which device acts for which user. One for the whole process. */
export const BureauSdkService = new BureauSdkServiceImpl();
