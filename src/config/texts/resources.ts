import type { TextCatalogue } from './bundle';
import { authentication } from './en/authentication';
import { balances } from './en/balances';
import { common } from './en/common';
import { errors } from './en/errors';
import { homeAndAccount } from './en/homeAndAccount';
import { markets } from './en/markets';
import { notifications } from './en/notifications';
import { options } from './en/options';
import { portfolio } from './en/portfolio';
import { trade } from './en/trade';
import { authentication as itAuthentication } from './it/authentication';
import { common as itCommon } from './it/common';
import { errors as itErrors } from './it/errors';
import { markets as itMarkets } from './it/markets';
import { options as itOptions } from './it/options';

/** Every text of the client. Italian is partial: what it lacks shows in English. */
export const resources = {
  en: {
    authentication,
    common,
    errors,
    notifications,
    trade,
    portfolio,
    markets,
    options,
    homeAndAccount,
    balances,
  },
  it: {
    authentication: itAuthentication,
    common: itCommon,
    markets: itMarkets,
    errors: itErrors,
    options: itOptions,
  },
} satisfies TextCatalogue;
