/*
 * Draws one button for the price step and one for the view, which share a single bottom sheet. A
 * press decides which list the sheet holds and opens it; a choice goes to the trade store and
 * closes it again. The chosen values come in as props, so no copy of them is kept here and the
 * mark moves once the parent passes the new ones.
 */
import { memo, type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useToggle } from '@/calculations/hooks/useToggle';
import { ODB_VIEWS } from '@/config/constants/trading';
import { scaleSize } from '@/config/layout/scaleSize';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CaretDownIcon } from '@/design-system/icons/CaretDownIcon';
import { gutters } from '@/design-system/layout/gutters';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { tradingSectionStyles } from '../tradingSectionStyles';
import { OrderBookViewIcon } from './OrderBookViewIcon';

/**
 * The order of the rows in the sheet. Each value serves as key, as label and as what the store
 * receives.
 */
const VIEWS = [ODB_VIEWS.DEFAULT, ODB_VIEWS.BUY, ODB_VIEWS.SELL];

/**
 * The keys are also the possible contents of the sheet, so a new one needs a list in the render
 * below. The title of the views names their icon button for screen readers too.
 */
const SHEETS = {
  depth: { title: 'Order Book Depth', height: scaleSize(350) },
  type: { title: 'Order Book View', height: scaleSize(250) },
};

/**
 * The chosen step is compared with the others as text: "0.5" would not mark a row "0.50".
 */
interface OrderBookControlsProps {
  /** The chosen price step and view. */
  orderbookControls: { depth: string; type: string };
  /** The price steps to choose from. */
  clubbingValues: readonly string[];
}

/** Chooses in which steps the order book shows its prices, and which sides. */
export const OrderBookControls = memo(function OrderBookControls({
  orderbookControls: { depth, type },
  clubbingValues,
}: OrderBookControlsProps) {
  // Kept apart from whether the sheet is open, so title, height and list stay as they were when it
  // closes. The initial value is replaced by each press that opens it.
  const [content, setContent] = useState<keyof typeof SHEETS>('depth');
  const [isOpen, toggle, close] = useToggle();
  // Returns the press handler for one kind of content. React gathers both updates into one render,
  // so the sheet does not open with the previous list.
  const open = (next: typeof content) => () => {
    setContent(next);
    toggle();
  };
  // Only actions are taken, so there is no need to subscribe.
  const { setOrderBookDepth, setOrderBookView } = useTradeStore.getState();

  return (
    <View style={styles.controls}>
      <Pressable
        accessibilityRole="button"
        onPress={open('depth')}
        style={[tradingSectionStyles.dropdownBtn, styles.depth]}
        testID="orderbook-depth"
      >
        <LegacyText color="textPrimary" variant="b3Regular">
          {depth}
        </LegacyText>
        <CaretDownIcon size="sm" />
      </Pressable>
      <IconButton
        accessibilityLabel={SHEETS.type.title}
        icon={<OrderBookViewIcon view={type} />}
        onPress={open('type')}
        testID="orderbook-type"
      />
      <BottomSheet
        headerTitle={SHEETS[content].title}
        isOpen={isOpen}
        onClose={close}
        sliderMaxHeight={SHEETS[content].height}
      >
        {content === 'depth'
          ? clubbingValues.map((value) => (
              <Choice
                key={value}
                isChosen={value === depth}
                label={value}
                onPress={() => {
                  // Pressing the step that is already chosen sets it again and still closes the
                  // sheet.
                  setOrderBookDepth(value);
                  close();
                }}
              />
            ))
          : VIEWS.map((view) => (
              <Choice
                key={view}
                icon={<OrderBookViewIcon view={view} />}
                isChosen={view === type}
                label={view}
                onPress={() => {
                  // The store gets the value as it stands; capitals are added to the label only
                  // when it is drawn.
                  setOrderBookView(view);
                  close();
                }}
              />
            ))}
      </BottomSheet>
    </View>
  );
});

interface ChoiceProps {
  label: string;
  /**
   * With an icon the row gets a fixed width; without one the label is as wide as its text and
   * stands centred.
   */
  icon?: ReactNode;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Keeps no state: the caller says what is chosen. The radio role and the checked flag tell screen
 * readers what others see by the colour of the label.
 */
const Choice = ({ label, icon, isChosen, onPress }: ChoiceProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isChosen}
    hitSlop={4}
    onPress={onPress}
    style={styles.choice}
  >
    <View style={icon ? styles.view : undefined}>
      {icon}
      <LegacyText
        color={isChosen ? 'textPrimary' : 'textSecondary'}
        transform="capitalize"
        variant="b2Regular"
      >
        {label}
      </LegacyText>
    </View>
  </Pressable>
);

/**
 * The step button takes the width that the icon button leaves, with its caret pushed to the far
 * end. A choice spans the whole sheet, so it can be pressed beside its label as well.
 */
const styles = StyleSheet.create({
  controls: { ...gutters.xs2TMargin, alignItems: 'center', flexDirection: 'row' },
  depth: { alignItems: 'center', flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  choice: { ...gutters.sm1VPadding, alignItems: 'center', width: '100%' },
  view: {
    alignItems: 'center',
    flexDirection: 'row',
    ...gutters.sm1Gap,
    // As wide as the longest, so that the icons stand in line.
    width: scaleSize(80),
  },
});
