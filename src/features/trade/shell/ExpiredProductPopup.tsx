import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ProductState } from '@/config/constants/trading';
import { WEB_LINKS } from '@/config/environment/appConstants';
import { scaleSize } from '@/config/layout/scaleSize';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { productsSelector } from '@/data/api/products/useProductsSelector';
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
    if (product?.state === ProductState.EXPIRED) setIsOpen(true);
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
  const { data } = useProductsRedactedQuery({ enabled: false });
  return data && productsSelector.getProductById(productId);
}

const styles = {
  content: { alignItems: 'center', ...gutters.md1Gap },
  bordered: {
    alignItems: 'center',
    height: scaleSize(47, 'height'),
    justifyContent: 'center',
  },
} as const;
