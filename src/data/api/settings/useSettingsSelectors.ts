import { useMemo } from 'react';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { EMPTY_OBJ } from '@/calculations/values/empty';
import { USD_TO_INR_CONVERSION_FALLBACK } from '@/config/query-keys/conversionRate';
import { type ExchangeSettings, useSettingsQuery } from './useSettingsQuery';

export interface SettingsView {
  appStatus: string | undefined;
  /** INR for one USD. */
  assetToFiatValue: Numeric;
  enabledPortfolios: Readonly<Record<string, boolean>>;
  /** Microseconds since the epoch, as are the times of the maintenance. */
  lastUpdatedTime: number | undefined;
  maintenanceDetails: {
    maintenanceAnnounceTime: number | undefined;
    maintenanceStartTime: number | undefined;
    maintenanceEndTime: number | undefined;
  };
}

/** The latest view under "settings", for readers that are no hooks. */
export const settingsDetails = new Map<'settings', SettingsView>();

export function useSettingsSelectors(): SettingsView {
  const { data } = useSettingsQuery();
  return useMemo(() => {
    const view = settingsView(data?.result);
    settingsDetails.set('settings', view);
    return view;
  }, [data]);
}

function settingsView(settings: ExchangeSettings = {}): SettingsView {
  const rate = settings.fiat_to_usd?.asset_to_fiat_value;
  return {
    appStatus: settings.app_status,
    assetToFiatValue: rate && numberOf(rate) > 0 ? rate : USD_TO_INR_CONVERSION_FALLBACK,
    enabledPortfolios: settings.portfolio_margin_params?.enabled_portfolios ?? EMPTY_OBJ,
    lastUpdatedTime: settings.last_updated_time,
    maintenanceDetails: {
      maintenanceAnnounceTime: settings.maintenance_announcement_time,
      maintenanceStartTime: settings.maintenance_start_time,
      maintenanceEndTime: settings.maintenance_finish_time,
    },
  };
}
