/*
 * Shows the icons of the design system in three groups: plain ones, tab icons and coins. Plain
 * icons and coins go through the same grid of named tiles, which renders each with its default
 * props. Tab icons are drawn in pairs, active and not. Rows of hand-written samples follow for the
 * icons that take a size, type, variant or direction. Nothing here holds state; the page depends
 * only on the tables and the theme.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { AnalyticsIcon } from '../icons/AnalyticsIcon';
import { AngleDownIcon } from '../icons/AngleDownIcon';
import { AngleRightIcon } from '../icons/AngleRightIcon';
import { ApiIcon } from '../icons/ApiIcon';
import { ArrowBackIcon } from '../icons/ArrowBackIcon';
import { ArrowBackNewIcon } from '../icons/ArrowBackNewIcon';
import { ArrowForwardIcon } from '../icons/ArrowForwardIcon';
import { ArrowOutwardIcon } from '../icons/ArrowOutwardIcon';
import { ArticleLineIcon } from '../icons/ArticleLineIcon';
import { BankFillIcon } from '../icons/BankFillIcon';
import { BankLineIcon } from '../icons/BankLineIcon';
import { CancelCircledIcon } from '../icons/CancelCircledIcon';
import { CaretDownIcon } from '../icons/CaretDownIcon';
import { CautionIcon } from '../icons/CautionIcon';
import { ChartFillIcon } from '../icons/ChartFillIcon';
import { ChartLineIcon } from '../icons/ChartLineIcon';
import { CheckboxBlankLineIcon } from '../icons/CheckboxBlankLineIcon';
import { CheckCircledIcon } from '../icons/CheckCircledIcon';
import { CheckedIndicatorIcon } from '../icons/CheckedIndicatorIcon';
import { CheckIcon } from '../icons/CheckIcon';
import { ChecklistRTLIcon } from '../icons/ChecklistRTLIcon';
import { ChevronRightIcon } from '../icons/ChevronRightIcon';
import { ClosedCircleLine } from '../icons/ClosedCircleLine';
import { CloseIcon } from '../icons/CloseIcon';
import { CoinBtcIcon } from '../icons/CoinBtcIcon';
import { CoinEthIcon } from '../icons/CoinEthIcon';
import { CoinQiraIcon } from '../icons/CoinQiraIcon';
import { CoinSolIcon } from '../icons/CoinSolIcon';
import { CoinUsdcIcon } from '../icons/CoinUsdcIcon';
import { CoinUsdtIcon } from '../icons/CoinUsdtIcon';
import { CoinXrpIcon } from '../icons/CoinXrpIcon';
import { ContactSupportIcon } from '../icons/ContactSupportIcon';
import { ContrastDropLineIcon } from '../icons/ContrastDropLineIcon';
import { CrossIcon } from '../icons/CrossIcon';
import { CrossWithBackgroundIcon } from '../icons/CrossWithBackgroundIcon';
import { DeleteBinLineIcon } from '../icons/DeleteBinLineIcon';
import { DiscountPercentLineIcon } from '../icons/DiscountPercentLineIcon';
import { ExchangeFillIcon } from '../icons/ExchangeFillIcon';
import { ExchangeLineIcon } from '../icons/ExchangeLineIcon';
import { EyeIcon } from '../icons/EyeIcon';
import { EyeSlashedIcon } from '../icons/EyeSlashedIcon';
import { FailureIcon } from '../icons/FailureIcon';
import { FavoriteIcon } from '../icons/FavoriteIcon';
import { FileCopyLineIcon } from '../icons/FileCopyLineIcon';
import { FileListTwoLineIcon } from '../icons/FileListTwoLineIcon';
import { FundsFillIcon } from '../icons/FundsFillIcon';
import { FundsLineIcon } from '../icons/FundsLineIcon';
import { HelpIcon } from '../icons/HelpIcon';
import { HomeFillIcon } from '../icons/HomeFillIcon';
import { HomeIcon } from '../icons/HomeIcon';
import { HomeLineIcon } from '../icons/HomeLineIcon';
import { InfoIcon } from '../icons/InfoIcon';
import { LaptopMacIcon } from '../icons/LaptopMacIcon';
import { ListIndefiniteIcon } from '../icons/ListIndefiniteIcon';
import { MarketsIcon } from '../icons/MarketsIcon';
import { MonetizationOnIcon } from '../icons/MonetizationOnIcon';
import { MoneyDollarCircleFilledIcon } from '../icons/MoneyDollarCircleFilledIcon';
import { NotificationBellActive } from '../icons/NotificationBellActive';
import { NotificationThreeLineIcon } from '../icons/NotificationThreeLineIcon';
import { OptionsTabIcon } from '../icons/OptionsTabIcon';
import { PieChartLineIcon } from '../icons/PieChartLineIcon';
import { PortfolioTabIcon } from '../icons/PortfolioTabIcon';
import { PriceCheckIcon } from '../icons/PriceCheckIcon';
import { ReceiptLongIcon } from '../icons/ReceiptLongIcon';
import { RecordCircleLineIcon } from '../icons/RecordCircleLineIcon';
import { RefreshIcon } from '../icons/RefreshIcon';
import { ResearchIcon } from '../icons/ResearchIcon';
import { SearchLineIcon } from '../icons/SearchLineIcon';
import { ShareLineIcon } from '../icons/ShareLineIcon';
import { ShieldCheckLineIcon } from '../icons/ShieldCheckLineIcon';
import { SortIcons } from '../icons/SortIcons';
import { StockFillIcon } from '../icons/StockFillIcon';
import { TickMarkIcon } from '../icons/TickMarkIcon';
import { TickWithBackgroundIcon } from '../icons/TickWithBackgroundIcon';
import { TradeIcon } from '../icons/TradeIcon';
import { UserStarLineIcon } from '../icons/UserStarLineIcon';
import { WalletFillIcon } from '../icons/WalletFillIcon';
import { WalletLineIcon } from '../icons/WalletLineIcon';
import { XSmR } from '../text/Text';
import { Sample } from './Sample';

/**
 * The shorthand keys make each import name the label of its tile, so a new icon needs just an
 * import and an entry here. The type asks for components that can do without props, because Tiles
 * renders them bare; an icon with a required prop belongs in a sample of its own. Tiles appear in
 * the order of this table. The tab icons and coins are kept out of it, so that they don't show up
 * twice.
 */
const ICONS: Record<string, ComponentType> = {
  AnalyticsIcon,
  AngleDownIcon,
  AngleRightIcon,
  ApiIcon,
  ArrowBackIcon,
  ArrowBackNewIcon,
  ArrowForwardIcon,
  ArrowOutwardIcon,
  ArticleLineIcon,
  BankFillIcon,
  BankLineIcon,
  CancelCircledIcon,
  CaretDownIcon,
  CautionIcon,
  ChartFillIcon,
  ChartLineIcon,
  CheckCircledIcon,
  CheckIcon,
  CheckboxBlankLineIcon,
  CheckedIndicatorIcon,
  ChecklistRTLIcon,
  ChevronRightIcon,
  CloseIcon,
  ClosedCircleLine,
  ContactSupportIcon,
  ContrastDropLineIcon,
  CrossIcon,
  CrossWithBackgroundIcon,
  DeleteBinLineIcon,
  DiscountPercentLineIcon,
  ExchangeFillIcon,
  ExchangeLineIcon,
  EyeIcon,
  EyeSlashedIcon,
  FailureIcon,
  FavoriteIcon,
  FileCopyLineIcon,
  FileListTwoLineIcon,
  FundsFillIcon,
  FundsLineIcon,
  HelpIcon,
  HomeFillIcon,
  HomeLineIcon,
  InfoIcon,
  LaptopMacIcon,
  ListIndefiniteIcon,
  MonetizationOnIcon,
  MoneyDollarCircleFilledIcon,
  NotificationBellActive,
  NotificationThreeLineIcon,
  PieChartLineIcon,
  PriceCheckIcon,
  ReceiptLongIcon,
  RecordCircleLineIcon,
  RefreshIcon,
  ResearchIcon,
  SearchLineIcon,
  ShareLineIcon,
  ShieldCheckLineIcon,
  SortIcons,
  StockFillIcon,
  TickMarkIcon,
  TickWithBackgroundIcon,
  UserStarLineIcon,
  WalletFillIcon,
  WalletLineIcon,
};
/**
 * Left without a type annotation on purpose of the checker: the inferred type keeps the active
 * prop of these icons known. Annotated like ICONS, as components without props, the sample that
 * passes active would no longer compile.
 */
const TAB_ICONS = { HomeIcon, MarketsIcon, OptionsTabIcon, PortfolioTabIcon, TradeIcon };
/**
 * Rendered by Tiles like ICONS, but under a heading of their own. Since Tiles gives no props, each
 * coin appears at its default size.
 */
const COINS = {
  CoinBtcIcon,
  CoinEthIcon,
  CoinQiraIcon,
  CoinSolIcon,
  CoinUsdcIcon,
  CoinUsdtIcon,
  CoinXrpIcon,
};

/**
 * Turns a table of icons into a wrapping grid, one tile for each entry. The label drops 'Icon'
 * only where the name ends in it: 'CheckIcon' becomes 'Check', while 'SortIcons' and
 * 'ClosedCircleLine' stay whole. The React key remains the full name, which is unique as a key of
 * the table, whereas two shortened labels could coincide. Long labels are truncated, because the
 * tile has a fixed width.
 */
const Tiles = ({ icons }: { icons: Record<string, ComponentType> }) => (
  <View style={styles.tiles}>
    {Object.entries(icons).map(([name, Icon]) => (
      <View key={name} style={styles.tile}>
        <Icon />
        <XSmR color="main.text.secondary" truncate>
          {name.replace(/Icon$/, '')}
        </XSmR>
      </View>
    ))}
  </View>
);

/**
 * The first grid covers the default look, and the samples below it cover the variations. Their
 * names list the variations roughly in the order of the icons, and an icon without a size prop
 * stands for the default that the name gives: the first CloseIcon is the md one, while the
 * CaretDownIcon without a size is the xs one. Defaults therefore differ between icons, and a
 * change to a row calls for a change to its name.
 */
export function IconsGallery() {
  // The theme is read here for a single use: the xxs InfoIcon takes its colour as a prop, which
  // the style sheet below can't supply. Reading it through the hook renders the page again when
  // the theme changes, so that this colour follows the switch as well.
  const { theme } = useUnistyles();
  // In the tab sample the row style is used twice. The inner row holds the active and the plain
  // form of one icon, so that when the outer row runs out of width, the pair moves to the next
  // line together.
  return (
    <View style={{ gap: 16 }}>
      <Tiles icons={ICONS} />
      <Sample name="tabs, chosen and not">
        <View style={styles.row}>
          {Object.entries(TAB_ICONS).map(([name, Icon]) => (
            <View key={name} style={styles.row}>
              <Icon active />
              <Icon />
            </View>
          ))}
        </View>
      </Sample>
      <Sample name="coins">
        <Tiles icons={COINS} />
      </Sample>
      <Sample name="sizes: CloseIcon md mdB sm xs, ChevronRightIcon md sm xs, AngleDownIcon md xs, CaretDownIcon sm xs">
        <View style={styles.row}>
          <CloseIcon />
          <CloseIcon size="mdB" />
          <CloseIcon size="sm" />
          <CloseIcon size="xs" />
          <ChevronRightIcon />
          <ChevronRightIcon size="sm" />
          <ChevronRightIcon size="xs" />
          <AngleDownIcon />
          <AngleDownIcon size="xs" />
          <CaretDownIcon size="sm" />
          <CaretDownIcon />
        </View>
      </Sample>
      <Sample name="InfoIcon lg md xs xxs; error and warn; HelpIcon warn">
        <View style={styles.row}>
          <InfoIcon size="lg" type="warn" />
          <InfoIcon size="md" type="error" />
          <InfoIcon size="xs" type="error" />
          <InfoIcon size="xxs" iconColor={theme.colors.negative.text.onMuted} />
          <HelpIcon type="warn" />
        </View>
      </Sample>
      <Sample name="CheckCircledIcon md sm xs, success, uncheck; CancelCircledIcon warn; FavoriteIcon selected; SortIcons up and down">
        <View style={styles.row}>
          <CheckCircledIcon size="md" variant="success" />
          <CheckCircledIcon size="sm" />
          <CheckCircledIcon />
          <CheckCircledIcon size="sm" variant="success" />
          <CheckCircledIcon size="sm" variant="uncheck" />
          <CancelCircledIcon type="warn" />
          <CancelCircledIcon type="warn" size="xs" />
          <FavoriteIcon variant="select" />
          <FavoriteIcon variant="select" size="xs" />
          <SortIcons ascending />
          <SortIcons ascending={false} />
        </View>
      </Sample>
    </View>
  );
}

/**
 * A tile is 102 wide whatever its icon or label, so the tiles line up in columns and a long name
 * is cut instead of widening its tile. Tiles on the same line stretch to the height of the
 * tallest, and 'flex-end' pushes their content down, which keeps the labels level even where the
 * icons differ in height. Without it, the label under a small icon would sit higher than its
 * neighbours.
 */
const styles = StyleSheet.create((theme) => ({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.xs },
  tile: {
    alignItems: 'center',
    backgroundColor: theme.colors.main.bg.primary,
    borderRadius: theme.cornerRadius.md,
    gap: theme.spacing.xs,
    justifyContent: 'flex-end',
    paddingHorizontal: theme.spacing['3xs'],
    paddingVertical: theme.spacing.sm,
    width: 102,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing.md },
}));
