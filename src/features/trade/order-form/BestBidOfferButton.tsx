/*
 * A text button that looks up the best price of the opposite side when it is pressed and passes it
 * on as a string.
 */
import { isMissing } from '@/calculations/numeric';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { Button } from '@/design-system/buttons/Button';
import { tradingSectionStyles } from '../tradingSectionStyles';

interface BestBidOfferButtonProps {
  title: string;
  testID: string;
  productId: number;
  isBuyMode: boolean;
  onPriceSelect: (price: string) => void;
}

/** Fills in the price at which the order would trade now. Without one a press does nothing. */
export function BestBidOfferButton({
  title,
  testID,
  productId,
  isBuyMode,
  onPriceSelect,
}: BestBidOfferButtonProps) {
  // Reads the store at the press instead of subscribing, so the button is not redrawn with each
  // price and still passes the current one.
  function handlePress() {
    const prices = useMarkPriceStore.getState().getMarkPriceObjectById(productId);
    // A buyer trades against the best ask, a seller against the best bid.
    const price = isBuyMode ? prices?.best_ask : prices?.best_bid;
    if (!isMissing(price)) onPriceSelect(String(price));
  }

  return (
    <Button
      hitSlop={10}
      onPress={handlePress}
      style={tradingSectionStyles.bestOfferBtn}
      testID={testID}
      title={title}
      titleProps={{ variant: 'b3Regular' }}
      variant="text"
    />
  );
}
