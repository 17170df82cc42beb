import { buildConfiguration } from './buildConfiguration';
import { buildSettings } from './buildSettings';
import type { EnvironmentName } from './environmentNames';

/** The addresses of one environment. */
interface Servers {
  web: string;
  /** Where a social sign-in returns to. */
  signIn: string;
  api: string;
  socket: string;
  /** Last traded prices and the system status; without it the main socket carries them. */
  socketV2?: string;
}

/** The local exchange that stands in for the servers of the environment, or '' for the real ones. */
export const sandboxOrigin =
  buildSettings.sandbox === 'self' ? globalThis.location.origin : buildSettings.sandbox;

const real = buildSettings.servers;

export const SERVERS: Record<EnvironmentName, Servers> = {
  ind_production: { ...real.india, signIn: real.india.web },
  ind_beta: { ...real.india, web: real.indiaBetaWeb, signIn: real.indiaBetaWeb },
  ind_zeta: { ...real.india, web: real.zetaWeb, signIn: real.zetaWeb },
  ind_testnet: { ...real.indiaTestnet, web: real.indiaDemoWeb, signIn: real.indiaTestnet.web },
  ind_devnet: { ...real.indiaDevnet, signIn: real.indiaDevnet.web },
  ind_alpha_devnet: { ...real.indiaAlphaDevnet, signIn: real.indiaAlphaDevnet.web },
  ind_devnet_auto: { ...real.indiaDevnetAuto, signIn: real.indiaDevnetAuto.web },
  ind_sigma_devnet: { ...real.indiaSigmaDevnet, signIn: real.indiaSigmaDevnet.web },
  production: { ...real.global, web: `${real.global.web}/app`, signIn: `${real.global.web}/app` },
  beta: {
    ...real.global,
    web: real.zetaWeb,
    signIn: `${real.zetaWeb}/app`,
    api: real.globalBetaApi,
  },
  testnet: { ...real.globalTestnet, signIn: `${real.globalTestnet.web}/app` },
  devnet: { ...real.globalDevnet, signIn: `${real.globalDevnet.web}/app` },
};

if (sandboxOrigin) {
  const socketOrigin = sandboxOrigin.replace(/^http/, 'ws');
  SERVERS[buildConfiguration.ENV] = {
    web: sandboxOrigin,
    signIn: sandboxOrigin,
    api: sandboxOrigin,
    socket: `${socketOrigin}/socket`,
    socketV2: `${socketOrigin}/socket-v2`,
  };
}
