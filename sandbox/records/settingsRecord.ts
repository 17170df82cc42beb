/*
 * Builds the settings answer from the world's status and fixed values for the exchange rate and
 * portfolio margin. Times go out through microseconds, unlike records that use isoTime or seconds.
 */
import { INR_PER_USD, indexSymbol } from '../world/assets';
import { microseconds } from '../world/times';
import type { World } from '../world/world';

export function settingsRecord({ status }: World) {
  return {
    app_status: status.status,
    last_updated_time: microseconds(status.changedAt),
    ...maintenanceTimes(status),
    fiat_to_usd: { asset_to_fiat_value: String(INR_PER_USD) },
    portfolio_margin_params: {
      enabled_portfolios: {
        [indexSymbol('BTC', 'USD')]: true,
        [indexSymbol('ETH', 'USD')]: true,
        [indexSymbol('SOL', 'USD')]: false,
      },
    },
  };
}

/**
 * Kept apart and exported so that the three maintenance times can be had without the other
 * settings.
 */
export function maintenanceTimes(status: World['status']) {
  return {
    maintenance_start_time: microseconds(status.maintenanceStart),
    maintenance_finish_time: microseconds(status.maintenanceEnd),
    maintenance_announcement_time: microseconds(status.announcedAt),
  };
}
