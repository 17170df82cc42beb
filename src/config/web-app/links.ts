import { STATIC_URL } from '../environment/addresses';
import { buildSettings } from '../environment/buildSettings';
import { APP_URL } from '../environment/environment';
import { outsideSites } from '../environment/outsideSites';

const { pages } = buildSettings;

/** The origin of the hosted web application. */
export const absolute_base = APP_URL;
export const base = `${absolute_base}/app`;

export const SUPPORT_HOMEPAGE_URL = `${absolute_base}/support`;
export const SUPPORT_TICKET_URL = `${absolute_base}/support/ticket`;
export const SUPPORT_CENTER_LINK = `${absolute_base}/support/solutions`;

/** Followed by "/india-mobile-", "light" or "dark", "-v2/" and the name of the picture. */
export const BANNERS_BASE_URL = `${STATIC_URL}/web/market-banners`;

export const API_DOCS_URL = `${outsideSites.apiDocs}#introduction`;
export const PLATFORM_STATUS_URL_INDIAN_EXCHANGE = outsideSites.platformStatus;
export const USER_GUIDE_URL = `${outsideSites.guides}/vantu-exchange-india-user-guide`;
export const YOUTUBE_LINK = pages.youtube;
