import { buildSettings } from '../environment/buildSettings';
import { absolute_base } from './links';

const { pages, sites } = buildSettings;

/** Where the exchange's own pages lie, the web application's first. */
const EXCHANGE_SITES = [
  absolute_base,
  sites.india,
  sites.global,
  sites.guides,
  sites.community,
  pages.apiDocs,
  pages.platformStatus,
];

/** Whether the client may show the address as a page of its own. */
export const isExchangeAddress = ({ origin }: URL) =>
  EXCHANGE_SITES.some((site) => site !== '' && new URL(site).origin === origin);
