import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { getDurationFromNow } from '@/calculations/dates/durations';
import { useInterval } from '@/calculations/hooks/useInterval';
import type { Product } from '@/calculations/records';
import { TIME_MS } from '@/config/constants/dates';
import { ProductState } from '@/config/constants/trading';
import { WEB_LINKS } from '@/config/environment/appConstants';
import { scaleSize } from '@/config/layout/scaleSize';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { selectProduct, useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { Button } from '@/design-system/buttons/Button';
import { InfoIcon } from '@/design-system/icons/InfoIcon';
import { gutters } from '@/design-system/layout/gutters';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { openLinkInBrowser } from '@/shell/status/update-prompt/externalApps';

/** Tells that the contract can't be traded any more. Only the user closes it. */
export function ExpiredProductPopup({ productId }: { productId: number }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const product = useProduct(productId);
  useEffect(() => {
    if (product?.state !== ProductState.EXPIRED) return;
    setIsOpen(true);
    leaveProduct(product);
  }, [product]);
  const close = () => setIsOpen(false);

  return (
    <BottomSheet
      bottomInset={260}
      detached
      enableBackDropDismiss={false}
      isOpen={isOpen}
      onClose={close}
      sliderMaxHeight={scaleSize(300)}
    >
      <View style={styles.content}>
        <InfoIcon size="lg" type="warn" />
        <LegacyText
          align="center"
          color="textPrimary"
          text={t('common:productExpired.title')}
          variant="b1Bold"
        />
        <Button
          block
          onPress={close}
          testID="back-to-trading"
          title={t('common:productExpired.first_cta')}
        />
        <Button
          block
          onPress={() => {
            void openLinkInBrowser(WEB_LINKS.INDIA_EXPIRED_CONTRACTS);
            close();
          }}
          style={styles.bordered}
          testID="see-expired-contracts"
          title={t('common:productExpired.second_cta')}
          titleProps={{ variant: 'b1SemiBoldBold' }}
          variant="primary-bordered"
        />
      </View>
    </BottomSheet>
  );
}

/** The contract as the catalogue has it, and again when the catalogue has a new record of it. */
function useProduct(productId: number) {
  const { data, refetch } = useProductsRedactedQuery({ enabled: false });
  const product = data && productsSelector.getProductById(productId);
  // The exchange tells of an expiry once. A phone that was asleep at that moment has to ask.
  useInterval(() => {
    if (isOverdue(product)) void refetch();
  }, TIME_MS.MINUTE);
  return product;
}

function isOverdue({ settlement_time, state }: Partial<Product> = {}) {
  if (!settlement_time || state === ProductState.EXPIRED) return false;
  return getDurationFromNow(settlement_time).asMilliseconds() < 0;
}

/** Behind the sheet waits a contract that can be traded. */
function leaveProduct({ id }: Product) {
  const { defaultProduct } = productsSelector;
  if (defaultProduct && useTradeStore.getState().productId === id) selectProduct(defaultProduct);
}

const styles = {
  content: { alignItems: 'center', ...gutters.md1Gap },
  bordered: {
    alignItems: 'center',
    height: scaleSize(47, 'height'),
    justifyContent: 'center',
  },
} as const;
