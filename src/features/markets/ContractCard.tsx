/*
 * Draws one row of a market list: the name on the left, then price and change, with a press for
 * the whole row and another for the star. The type of a trading disruption is looked up in
 * VARIANTS; a hit styles the card and puts a HaltedLabel where price and change would stand. The
 * card and its three columns are memoised, the card by a comparison that looks one level into its
 * props. Long texts are measured in characters, not in pixels, to choose a smaller size.
 */
import { isValidElement, memo, type ReactElement } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { shallow } from 'zustand/shallow';
import { TradingStatusType } from '@/config/web-app/tradingLabels';
import { PressableForSwipe } from '@/design-system/carousel/PressableForSwipe';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { ColoredBadge } from '@/design-system/prices/ColoredBadge';
import { NewTagIcon } from '@/design-system/tabs/NewTagIcon';
import { BsR, BsSB, SmB, SmR, SmSB, XXSmB } from '@/design-system/text/Text';
import { FavoriteStar } from './FavoriteStar';
import { HaltedLabel } from './HaltedLabel';
import { hapticImpact } from './hapticImpact';
import { type CardVariant, COLUMNS, marketsStyles } from './marketsStyles';

/** Longer names, prices and changes are written smaller. */
const LONGEST_LARGE_TEXT = 12;
/**
 * A price has three steps: up to 12 characters in BsR, 13 or 14 in SmR at its own size, and from
 * 15 on in SmR with the font size of SMALLER.
 */
const LONGEST_SMALL_PRICE = 14;
/**
 * Measured on the bare number as text, sign and point included: '-123.45' has 7 characters and
 * keeps its size, '-1234.56' has 8 and is made smaller.
 */
const LONGEST_LARGE_CHANGE = 7;

interface ContractCardProps {
  leftColumn: {
    title: string;
    description?: string | ReactElement;
    showFavorite?: boolean;
    onPressFavorite?: () => void;
  };
  /**
   * Not drawn while the disruption has a variant, and neither is the right column.
   */
  centerColumn?: { title?: string; description?: string | ReactElement };
  rightColumn: {
    /** The change over 24 hours; a dash or nothing when it is not known. */
    value?: number | string | null;
    showSign?: boolean;
    isNegative?: boolean;
    showPercentage?: boolean;
    badgeColor?: 'positive' | 'negative';
  };
  onPress?: () => void;
  disabled?: boolean;
  showNewTag?: boolean;
  isFavorite?: boolean;
  /**
   * A leverage of 10 is written as '10x'; 0 or nothing draws no tag.
   */
  leverage?: number | string;
  /** What `getTradingStatusText` tells of the contract. */
  tradingDisruptionDetails?: { type: string; title: string; text: string };
}

/** A contract in a market list: its name, its price and how that changed over the day. */
export const ContractCard = memo(function ContractCard({
  leftColumn,
  centerColumn,
  rightColumn,
  onPress,
  disabled = false,
  showNewTag = false,
  isFavorite = false,
  leverage,
  tradingDisruptionDetails: disruption,
}: ContractCardProps) {
  // A type that VARIANTS does not list gives undefined at run time, whatever the Record type says.
  // Such a card keeps its price and change even though disruption details came with it.
  const variant = VARIANTS[disruption?.type ?? ''];

  // The press ends at the card, so that nothing pressable around it answers as well.
  async function handleCardPress(event: GestureResponderEvent) {
    event.stopPropagation();
    // The pressable is not told of `disabled`, so the check stands here; a disabled card neither
    // calls the caller nor gives a haptic.
    if (disabled) return;
    onPress?.();
    // Comes after the caller's handler, which therefore never waits for the haptic.
    await hapticImpact();
  }

  // Has no check of `disabled`, unlike the card's press: FavoriteStar gets that as a prop and
  // hands it to its button.
  async function handleStarPress(event: GestureResponderEvent) {
    event.preventDefault();
    leftColumn.onPressFavorite?.();
    await hapticImpact();
  }

  return (
    <PressableForSwipe
      accessibilityRole="link"
      onPress={handleCardPress}
      touchOpacity
      style={marketsStyles.contractCard(variant)}
      testID="contract-card"
    >
      <Flex block style={gutters.sm1VPadding}>
        <Flex style={COLUMNS.left}>
          {leftColumn.showFavorite && (
            <FavoriteStar
              isFavorite={isFavorite}
              disabled={disabled}
              onPress={handleStarPress}
              style={[marketsStyles.favIcon, gutters.xs3RMargin]}
            />
          )}
          <NameColumn
            title={leftColumn.title}
            description={leftColumn.description}
            showNewTag={showNewTag}
            leverage={leverage}
          />
        </Flex>
        {disruption && variant ? (
          <Flex vertical alignItems="flex-end" justifyContent="center" style={COLUMNS.left}>
            <HaltedLabel
              isTradingHalted={variant === 'tradingHalted'}
              title={disruption.title}
              text={disruption.text}
              direction="vertical"
              titleSize="xsmall"
            />
          </Flex>
        ) : (
          <>
            <PriceColumn {...centerColumn} />
            <ChangeColumn {...rightColumn} />
          </>
        )}
      </Flex>
    </PressableForSwipe>
  );
}, isSameCard);
ContractCard.displayName = 'ContractCard';

/**
 * Read only while a card renders, which is after the module has run, so it may stand below the
 * component. A status needs an entry here before it can replace the prices of a card.
 */
const VARIANTS: Readonly<Record<string, CardVariant>> = {
  [TradingStatusType.CANCEL]: 'tradingHalted',
  [TradingStatusType.POST]: 'underAuction',
};

/** The columns are written anew with every answer of the server; what they say counts. */
function isSameCard(previous: ContractCardProps, next: ContractCardProps) {
  // The names of both sides are joined, so a prop that was added or dropped is compared too and
  // not just those that stayed.
  const names = Object.keys({ ...previous, ...next }) as (keyof ContractCardProps)[];
  // Two new column objects with equal fields count as the same, but functions and elements inside
  // them are compared by identity. A caller that writes `onPress`, `onPressFavorite` or an element
  // as description anew on each render makes the card render each time.
  return names.every((name) => shallow(previous[name], next[name]));
}

interface NameColumnProps extends Pick<ContractCardProps, 'leverage' | 'showNewTag'> {
  title: string;
  description?: string | ReactElement;
}

const NameColumn = memo(function NameColumn({
  title,
  description,
  showNewTag,
  leverage,
}: NameColumnProps) {
  // A title of 12 characters is still large, one of 13 is small.
  const Title = title.length > LONGEST_LARGE_TEXT ? SmSB : BsSB;
  return (
    <Flex vertical flex={1} alignItems="flex-start" justifyContent="flex-end">
      <Flex alignItems="center" flexGap="xs2" style={marketsStyles.symbolContainer}>
        <Title truncate style={SHRINK} {...testProps('contract-card-symbol')}>
          {title}
        </Title>
        {showNewTag && <NewTagIcon />}
        {Boolean(leverage) && (
          <View style={marketsStyles.leverageTag}>
            <XXSmB color="brand.text.onMuted">{`${leverage}x`}</XXSmB>
          </View>
        )}
      </Flex>
      {isValidElement(description) ? (
        description
      ) : (
        <SmR color="main.text.secondary" truncate style={DESCRIPTION}>
          {description}
        </SmR>
      )}
    </Flex>
  );
});

/**
 * Shaped as props, since the badge takes the whole object as `valueProps`, while the price takes
 * only its style. Being one constant, it keeps its identity between renders.
 */
const SMALLER = { style: { fontSize: 10 } };
/**
 * React Native does not shrink children by default; with this a long name is cut short and leaves
 * room for the new tag and the leverage.
 */
const SHRINK = { flexShrink: 1 } as const;
const DESCRIPTION = { maxWidth: '92%' } as const;

const PriceColumn = memo(function PriceColumn({
  title = '',
  description = '',
}: NonNullable<ContractCardProps['centerColumn']>) {
  // Missing titles have become empty strings by now, so the length can be read without a check.
  const Price = title.length > LONGEST_LARGE_TEXT ? SmR : BsR;
  return (
    <View style={COLUMNS.center}>
      <Price
        numberOfLines={1}
        style={title.length > LONGEST_SMALL_PRICE && SMALLER.style}
        {...testProps('contract-card-center-title')}
      >
        {title}
      </Price>
      {isValidElement(description) ? (
        description
      ) : (
        <SmR color="main.text.secondary" {...testProps('contract-card-center-description')}>
          {description}
        </SmR>
      )}
    </View>
  );
});

/**
 * A number becomes a badge; null, undefined, an empty string or '-' becomes a plain dash. Zero is
 * falsy as well, so the dash excludes it by name, or an unchanged price would show both.
 */
const ChangeColumn = memo(function ChangeColumn({
  value,
  ...badge
}: ContractCardProps['rightColumn']) {
  // Zero gets two decimals here; other numbers are written as they are, so 1.5 stays '1.5' and the
  // caller has to round beforehand.
  const text = value === 0 ? '0.00' : String(value);
  return (
    <View style={COLUMNS.right}>
      {typeof value === 'number' && (
        <ColoredBadge
          {...badge}
          value={text}
          valueProps={text.length > LONGEST_LARGE_CHANGE ? SMALLER : undefined}
          containerProps={{ alignSelf: 'flex-end' }}
        />
      )}
      {(!value || value === '-') && value !== 0 && <SmB>-</SmB>}
    </View>
  );
});
