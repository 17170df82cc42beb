/*
 * Draws the main button of the order form and decides what it says, how it looks and what a press
 * does. Login and verification are condensed into `needsKyc` and `isReady`, which the title, the
 * colour and the cost line follow. A user who has to verify gets a sheet that leads to the
 * verification; every other press goes to `onPlaceOrderPress`, including that of a user without a
 * login, so the caller has to handle that case.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { isPortfolioMarginMode } from '@/calculations/orders/marginModes';
import { isSpot } from '@/calculations/products/instruments';
import { scaleSize } from '@/config/layout/scaleSize';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { Button } from '@/design-system/buttons/Button';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import type { OrderMarginInfo } from '../form-store/placeOrderStore';
import { tradingSectionStyles } from '../tradingSectionStyles';
import { useOrderCostText } from './useOrderCostText';
import { usePortfolioTradeBlockCheck } from './usePortfolioTradeBlockCheck';

interface PlaceOrderButtonProps {
  contractType: string | undefined;
  isBuyMode: boolean;
  isLoading: boolean;
  margin: OrderMarginInfo | null;
  onPlaceOrderPress: () => void;
  productId: number;
  /**
   * False hides the whole second line, including the asset symbol that spot contracts show there.
   */
  showMarginValue?: boolean;
  underlyingAssetSymbol: string;
}

/** Asks for whatever the user still needs before trading: a login, a verification, or the order. */
export function PlaceOrderButton({
  contractType,
  isBuyMode,
  isLoading,
  margin,
  onPlaceOrderPress,
  productId,
  showMarginValue = true,
  underlyingAssetSymbol,
}: PlaceOrderButtonProps) {
  const { t } = useTranslation();
  const { isAuthenticated } = useAuthToken();
  const { activeMarginMode } = useCombinedProfileSelector();
  const { openIdentityVerifySite, showGetVerifiedButton } = useKycStatus();
  // Disables the button only together with a login. Without one the button has to stay pressable,
  // because it is then the way to log in.
  const isBlocked = usePortfolioTradeBlockCheck(contractType, productId);
  const [isKycSheetOpen, setIsKycSheetOpen] = useState(false);
  // Called for spot too, where the text goes unused, because hooks must run in the same order on
  // each render.
  const marginText = useOrderCostText({ isBuyMode, margin, productId });

  // Stays false without a login, so the login is asked for before the verification.
  const needsKyc = isAuthenticated && showGetVerifiedButton;
  const isReady = isAuthenticated && !needsKyc;
  // Adds `tradeLoginBtn` without a login, on spot and in portfolio margin mode, whether or not a
  // verification is still needed.
  const isLow = !isAuthenticated || isSpot(contractType) || isPortfolioMarginMode(activeMarginMode);
  // On spot the second line names the asset, such as 'BTC' under 'Buy'. An empty margin text
  // removes the line instead of leaving a blank one.
  const cost = isSpot(contractType) ? underlyingAssetSymbol : marginText;

  // The checks follow the order in which the user has to act: log in, get verified, then trade.
  function titleText() {
    if (!isAuthenticated) return t('trade:loginToTrade');
    if (needsKyc) return t('homeAndAccount:kycStatus.getVerifiedToTrade');
    return isBuyMode ? t('trade:buy') : t('trade:sell');
  }

  return (
    <>
      <Button
        block
        disabled={isAuthenticated && isBlocked}
        loading={isLoading}
        onPress={needsKyc ? () => setIsKycSheetOpen(true) : onPlaceOrderPress}
        style={isLow && tradingSectionStyles.tradeLoginBtn}
        testID="place-order"
        title={
          <View style={tradingSectionStyles.buttonTitleContainer}>
            <LegacyText
              truncate
              style={tradingSectionStyles.placeOrderBtnTxt}
              variant="b2SemiBoldBold"
            >
              {titleText()}
            </LegacyText>
            {isReady && showMarginValue && cost !== '' && (
              <LegacyText
                truncate
                style={tradingSectionStyles.placeOrderBtnCost}
                variant="b4Regular"
              >
                {cost}
              </LegacyText>
            )}
          </View>
        }
        variant={isReady ? (isBuyMode ? 'success-t1' : 'error-t1') : 'primary-t1'}
      />
      {isKycSheetOpen && (
        <BottomSheet
          isOpen
          footer={
            <Button
              block
              onPress={openIdentityVerifySite}
              testID="get-verified-button"
              title={t('homeAndAccount:kycStatus.getVerified')}
            />
          }
          headerTitle={t('homeAndAccount:kycStatus.getVerifiedToTrade')}
          onClose={() => setIsKycSheetOpen(false)}
          sliderMaxHeight={scaleSize(250, 'height')}
        >
          <LegacyText align="left">{t('homeAndAccount:kycStatus.getVerifiedMessage2')}</LegacyText>
        </BottomSheet>
      )}
    </>
  );
}
