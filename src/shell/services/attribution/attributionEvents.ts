import { ENV } from '@/config/environment/environment';
import type { EnvironmentName } from '@/config/environment/environmentNames';
import { log } from '@/config/reporting/log';
import { attribution } from '@/platform/attribution';

/** Keeps the events of test environments apart from those of real users. */
const EVENT_PREFIXES: Record<EnvironmentName, string> = {
  production: '',
  beta: '',
  ind_production: '',
  ind_beta: '',
  ind_zeta: '',
  devnet: 'devnet_',
  ind_devnet: 'devnet_',
  ind_alpha_devnet: 'alpha_devnet_',
  ind_devnet_auto: 'devnet_auto_',
  ind_sigma_devnet: 'sigma_devnet_',
  testnet: 'testnet_',
  ind_testnet: 'testnet_',
};

export const parseEventName = (name: string) => EVENT_PREFIXES[ENV] + name;

export const logAppsFlyerEvent = (name: string, data: Record<string, unknown>) =>
  attribution.logEvent(parseEventName(name), data);

export const getAppsFlyerUid = () => attribution.readInstallationId();

/** Gives true once the service has taken the id, and never fails. */
export async function setCustomerUserIdToAppsFlyer(id: number | string): Promise<boolean> {
  try {
    await attribution.setCustomerId(String(id));
    return true;
  } catch (error) {
    log.error('setCustomerUserIdToAppsFlyer', error);
    return false;
  }
}
