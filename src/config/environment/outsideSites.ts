import { mapValues } from 'es-toolkit/object/mapValues';
import { buildSettings } from './buildSettings';
import { sandboxOrigin } from './servers';

const { assistant, assistantDevelopment, chat, community, guides } = buildSettings.sites;
const { apiDocs, platformStatus } = buildSettings.pages;
const real = {
  apiDocs,
  assistant,
  assistantDevelopment,
  chat,
  community,
  guides,
  platformStatus,
};

/** What the local exchange writes into the page of the client that it serves. */
const { outsidePort, chatToken } = globalThis.document?.documentElement?.dataset ?? {};

/**
 * The sites that belong to the exchange's surroundings. The local exchange has stand-ins for them on
 * a port of its own, which phones and the bundler's own page are not told: there it is the next one.
 */
export const outsideSites: Readonly<typeof real> = sandboxOrigin
  ? mapValues(real, () => sandboxOrigin.replace(/\d+$/, (port) => outsidePort ?? `${+port + 1}`))
  : real;

/** Absent outside of the local exchange, whose chat asks for none. */
export const sandboxChatToken = sandboxOrigin ? chatToken : undefined;
