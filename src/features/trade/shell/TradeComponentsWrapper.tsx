import { View } from 'react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { LazyHOC } from '@/design-system/rendering/LazyHOC';
import { MaintenanceStrip } from '@/shell/status/maintenance-strip/MaintenanceStrip';
import { PlaceOrderProvider } from '../form-store/PlaceOrderContext';
import { OrderBookSection } from '../order-book/OrderBookSection';
import { PlaceOrderForm } from '../order-form/PlaceOrderForm';
import { tradingSectionStyles } from '../tradingSectionStyles';
import { SelectContractBottomSheet } from './SelectContractBottomSheet';

export const TradeComponentsWrapper = () => (
  <>
    <MaintenanceStrip screenName={MAIN_STACK.TRADE} />
    <LazyHOC>
      <PlaceOrderProvider>
        <View style={tradingSectionStyles.container}>
          <OrderBookSection />
          <PlaceOrderForm errors={{}} handleResetError={() => {}} />
        </View>
      </PlaceOrderProvider>
    </LazyHOC>
    <SelectContractBottomSheet />
  </>
);
