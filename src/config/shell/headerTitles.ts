import {
  API_DOCS_URL,
  PLATFORM_STATUS_URL_INDIAN_EXCHANGE,
  USER_GUIDE_URL,
} from '../web-app/links';
import { routes } from '../web-app/routes';

/**
 * The title of the native header over a page, by one segment of the page's path, by the whole path
 * or, for pages elsewhere, by the whole address.
 */
export const routesWithHeader: Readonly<Record<string, string>> = {
  '/api/auth/token': 'API Wendrix',
  '/support/solutions/80000464974': 'Tax Information',
  '/support/solutions/articles/80001141030-tutorial-trading-view-automation-on-vantu-exchange':
    'Trading Bot',
  blog: 'Vantu Blog',
  contracts: 'Contract Specifications',
  wendrix: 'API Wendrix',
  'data-analytics': 'Vantu Analytics',
  'vantu-exchange-india-user-guide': 'User Guide',
  'vantu-exchange-token': 'Vantu Exchange Token',
  'feedback-form': 'Feedback',
  fees: 'Fees',
  [API_DOCS_URL]: 'API Docs',
  [PLATFORM_STATUS_URL_INDIAN_EXCHANGE]: 'Platform Status',
  [USER_GUIDE_URL]: 'User Guide',
  [routes.resources.taxInfo]: 'Tax Information',
  [routes.wendrix]: 'API Wendrix',
  'insurance-fund': 'Insurance Fund',
  invest: 'Vantu Invest',
  offers: 'Offers',
  'referral-program': 'Referral Program',
  'robo-trading': 'Robo Trading',
  support: 'Support Center',
  'support-ticket': 'Support Ticket',
};
