/** The environments that a build can be switched to, in the order of the developer menu. */
const SELECTABLE_ENVIRONMENTS = [
  { label: 'India Beta', value: 'ind_beta' },
  { label: 'India Production', value: 'ind_production' },
  { label: 'India Testnet', value: 'ind_testnet' },
  { label: 'India Devnet', value: 'ind_devnet' },
  { label: 'India Alpha Devnet', value: 'ind_alpha_devnet' },
  { label: 'India Zeta', value: 'ind_zeta' },
  { label: 'India Devnet Auto', value: 'ind_devnet_auto' },
  { label: 'India Sigma Devnet', value: 'ind_sigma_devnet' },
] as const;

/** The exchange outside India: it has addresses, but nobody can switch to it. */
const GLOBAL_ENVIRONMENTS = ['production', 'beta', 'testnet', 'devnet'] as const;

export type SelectableEnvironment = (typeof SELECTABLE_ENVIRONMENTS)[number]['value'];
export type EnvironmentName = SelectableEnvironment | (typeof GLOBAL_ENVIRONMENTS)[number];

export const DEFAULT_ENV = 'ind_production' satisfies SelectableEnvironment;

export function getAvailableEnvironments(): { label: string; value: SelectableEnvironment }[] {
  return [...SELECTABLE_ENVIRONMENTS];
}

export function isValidEnv(name: unknown): name is SelectableEnvironment {
  return SELECTABLE_ENVIRONMENTS.some(({ value }) => value === name);
}

export function isEnvironmentName(name: unknown): name is EnvironmentName {
  return isValidEnv(name) || GLOBAL_ENVIRONMENTS.some((value) => value === name);
}
