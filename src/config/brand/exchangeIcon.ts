import { IS_IND_EXCHANGE } from '../environment/environment';
import { VantuGlobalIcon } from './VantuGlobalIcon';
import { VantuIndiaIcon } from './VantuIndiaIcon';

/** The logo of the exchange that this build belongs to. */
export const VANTU_EXCHANGE_ICON = IS_IND_EXCHANGE ? VantuIndiaIcon : VantuGlobalIcon;
