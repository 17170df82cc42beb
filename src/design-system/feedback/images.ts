import { sharpPicture } from '@/platform/pictures';
import aadhar from '../../assets/images/aadhar.png';
import btc from '../../assets/images/coins/btc.png';
import eth from '../../assets/images/coins/eth.png';
import qira from '../../assets/images/coins/qira.png';
import sol from '../../assets/images/coins/sol.png';
import usdc from '../../assets/images/coins/usdc.png';
import usdt from '../../assets/images/coins/usdt.png';
import xrp from '../../assets/images/coins/xrp.png';
import emptySearchResultsDark from '../../assets/images/emptySearchResultsDark.png';
import emptySearchResultsLight from '../../assets/images/emptySearchResultsLight.png';
import emptyWatchListDark from '../../assets/images/emptyWatchListDark.png';
import emptyWatchListLight from '../../assets/images/emptyWatchListLight.png';
import ladybug from '../../assets/images/ladybug.png';
import noData from '../../assets/images/noData.png';
import noSearchResultsDark from '../../assets/images/noSearchResultsDark.png';
import noSearchResultsLight from '../../assets/images/noSearchResultsLight.png';
import settings from '../../assets/images/settings.png';
import logoDark from '../../assets/images/vedadAvedizizUzozeLogo/dark/vantu-india-logo-dark.png';
import logoLight from '../../assets/images/vedadAvedizizUzozeLogo/light/vantu-india-logo-light.png';

/** Pictures that screens show through `AutoImage` and `Empty`. */
export const images = {
  AadharImg: sharpPicture(aadhar),
  BugImg: sharpPicture(ladybug),
  VedadAvedizizUzozeLogoDark: sharpPicture(logoDark),
  VedadAvedizizUzozeLogoLight: sharpPicture(logoLight),
  EmptySearchResultsDark: sharpPicture(emptySearchResultsDark),
  EmptySearchResultsLight: sharpPicture(emptySearchResultsLight),
  EmptyWatchListDark: sharpPicture(emptyWatchListDark),
  EmptyWatchListLight: sharpPicture(emptyWatchListLight),
  NoDataImg: sharpPicture(noData),
  NoResultsImgDark: sharpPicture(noSearchResultsDark),
  NoResultsImgLight: sharpPicture(noSearchResultsLight),
  Settings: sharpPicture(settings),
  btc: sharpPicture(btc),
  eth: sharpPicture(eth),
  usdt: sharpPicture(usdt),
  qira: sharpPicture(qira),
  sol: sharpPicture(sol),
  xrp: sharpPicture(xrp),
  usdc: sharpPicture(usdc),
};
