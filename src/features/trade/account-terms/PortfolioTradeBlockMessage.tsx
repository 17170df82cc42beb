/*
 * Draws a card saying that the contract can be traded in isolated margin only, with a help icon
 * whose sheet explains why. The decision is left to usePortfolioTradeBlockCheck; when it finds no
 * block, nothing is drawn.
 */
import { useTranslation } from 'react-i18next';
import { Card } from '@/design-system/cards/Card';
import { HelpIcon } from '@/design-system/icons/HelpIcon';
import { gutters } from '@/design-system/layout/gutters';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText } from '@/design-system/text/LegacyText';
import { usePortfolioTradeBlockCheck } from '../order-form/usePortfolioTradeBlockCheck';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';

interface PortfolioTradeBlockMessageProps {
  /**
   * May be undefined, for instance while the product is unknown; it is handed to the check as it
   * is.
   */
  contractType: string | undefined;
  productId: number;
}

const SHEET_HEIGHT = 280;

/** Shown where the account's margin mode rules the contract out. */
export const PortfolioTradeBlockMessage = typedMemo(
  ({ contractType, productId }: PortfolioTradeBlockMessageProps) => {
    const { t } = useTranslation();
    // The check is a hook too. It may stand in this condition because it runs on every render, and
    // no hook follows the early return.
    if (!usePortfolioTradeBlockCheck(contractType, productId)) return null;
    // The icon fills the tooltip's title, which leaves no text to read out, hence the
    // accessibility label.
    return (
      <Card style={gutters.sm2BMargin}>
        <Card.Content
          shrink
          icon={
            <BottomSheetTooltip
              accessibilityLabel={t('trade:marginMode')}
              contentText={t('trade:tooltip.portfolioTradeNotAllowed')}
              sheetHeight={SHEET_HEIGHT}
              testID="margin-mode-help"
              titleText={<HelpIcon type="warn" />}
            />
          }
        >
          <LegacyText variant="b3Regular">{t('trade:infoCard.onlyIsolated')}</LegacyText>
        </Card.Content>
      </Card>
    );
  },
);
PortfolioTradeBlockMessage.displayName = 'PortfolioTradeBlockMessage';
