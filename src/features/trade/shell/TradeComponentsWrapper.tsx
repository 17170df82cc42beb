import { MAIN_STACK } from '@/config/names/routeNames';
import { LazyHOC } from '@/design-system/rendering/LazyHOC';
import { MaintenanceStrip } from '@/shell/status/maintenance-strip/MaintenanceStrip';
import { SelectedContractHeader } from '../header/SelectedContractHeader';
import { TradeInfoTabs } from '../info/TradeInfoTabs';
import { TradingSectionWrapper } from '../TradingSectionWrapper';
import { SelectContractBottomSheet } from './SelectContractBottomSheet';

export const TradeComponentsWrapper = () => (
  <>
    <MaintenanceStrip screenName={MAIN_STACK.TRADE} />
    <SelectedContractHeader />
    <TradeInfoTabs />
    <LazyHOC>
      <TradingSectionWrapper />
    </LazyHOC>
    <SelectContractBottomSheet />
  </>
);
