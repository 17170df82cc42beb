/*
 * Draws a padded, rounded box with a themed background, and offers two parts to fill it: a title
 * row and a content row, reached as Card.Title and Card.Content. The parts share the sheet of the
 * card but get no data from it, so each is styled by its own props. Styles given by the caller
 * come last in each list and win.
 */
import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { commonStyles } from '../layout/commonStyles';
import { gutters } from '../layout/gutters';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';
import { radius } from '../theme/sizes';

interface CardProps {
  backgroundColor?:
    | 'appBackground'
    | 'componentBackground'
    | 'infoBackground'
    | 'infoCard'
    | 'warnBackground';
  /** As wide as its parent lets it be. */
  stretch?: boolean;
  /**
   * Only false hides the card; leaving it out shows it.
   */
  renderWhen?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/**
 * The test sits outside VisibleCard, so a hidden card runs no style hook and showing it later
 * mounts a new one. The state of the children is lost when the card is hidden.
 */
export const Card = ({ renderWhen = true, ...props }: CardProps) =>
  renderWhen ? <VisibleCard {...props} /> : null;

function VisibleCard({
  backgroundColor = 'componentBackground',
  stretch,
  style,
  testID = 'card',
  children,
}: CardProps) {
  // Has to run before the container style is read below, as it picks which background entry that
  // style holds.
  cardThemedStyle.useVariants({ background: backgroundColor });
  return (
    <View
      style={[cardThemedStyle.container, stretch && cardThemedStyle.stretch, style]}
      testID={testID}
    >
      {children}
    </View>
  );
}

/**
 * The layout options act on the inner box around the children, not on the outer row that also
 * holds the icon.
 */
interface CardContentProps {
  flexDirection?: 'column' | 'row';
  wrap?: boolean;
  shrink?: boolean;
  /** Under a title that has an icon. */
  alignWithIconTitle?: boolean;
  aiCenter?: boolean;
  alignSelfCenter?: boolean;
  jcCenter?: boolean;
  /** To the left of the content. */
  icon?: ReactElement;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function CardContent({
  flexDirection,
  wrap,
  shrink,
  alignWithIconTitle,
  aiCenter,
  alignSelfCenter,
  jcCenter,
  icon,
  style,
  children,
}: CardContentProps) {
  // The outer row takes the full width, and the inner box grows into what the icon leaves. Options
  // that are not set give undefined or false, which React Native skips in a style list.
  return (
    <View style={[commonStyles.flexRow, commonStyles.fullWidth]} testID="card-content">
      {icon && <View style={cardThemedStyle.contentIcon}>{icon}</View>}
      <View
        style={[
          flexDirection && { flexDirection },
          wrap && commonStyles.wrap,
          shrink && commonStyles.flexShrink1,
          alignWithIconTitle && gutters.md2LMargin,
          aiCenter && commonStyles.aiCenter,
          alignSelfCenter && commonStyles.alignSelfCenter,
          jcCenter && commonStyles.jcCenter,
          commonStyles.flexGrow1,
          style,
        ]}
        testID="card-content-child"
      >
        {children}
      </View>
    </View>
  );
}
CardContent.displayName = 'Card.Content';

interface CardTitleProps {
  title?: ReactNode;
  titleProps?: LegacyTextProps;
  /** Before the title. */
  icon?: ReactElement;
  /** In the upper right corner of the card. */
  accessoryRight?: ReactElement;
  accessoryRightStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * titleProps can replace the colour and the font, while its style is added after the shrink rule.
 * That rule lets a long title give way instead of pushing past the row.
 */
function CardTitle({
  title,
  titleProps,
  icon,
  accessoryRight,
  accessoryRightStyle,
  wrapperStyle,
}: CardTitleProps) {
  // The accessory is placed absolutely, so it takes no room in the row: a long title can run
  // beneath it, and a tall accessory does not make the row higher.
  return (
    <View style={[cardThemedStyle.titleWrapper, wrapperStyle]} testID="title-wrapper">
      {icon && <View style={gutters.sm1RMargin}>{icon}</View>}
      <LegacyText
        color="textPrimary"
        variant="b2SemiBoldBold"
        {...titleProps}
        style={[commonStyles.flexShrink1, titleProps?.style]}
      >
        {title}
      </LegacyText>
      {accessoryRight && (
        <View
          style={[cardThemedStyle.titleAccessoryRight, accessoryRightStyle]}
          testID="title-accessory-right"
        >
          {accessoryRight}
        </View>
      )}
    </View>
  );
}
CardTitle.displayName = 'Card.Title';

// Hung on the function itself, so one import of Card brings its parts along.
Card.Content = CardContent;
Card.Title = CardTitle;

/**
 * The keys under `background` have to match the names that the backgroundColor prop allows. The
 * negative offsets move the accessory 8 up and 8 to the right of the title row, and `top` sets the
 * content icon 4 lower.
 */
const cardThemedStyle = StyleSheet.create((theme) => ({
  container: {
    ...gutters.md1Padding,
    borderRadius: radius.rd6,
    height: 'auto',
    variants: {
      background: {
        appBackground: { backgroundColor: theme.colors.main.bg.surface },
        componentBackground: { backgroundColor: theme.colors.main.bg.primary },
        infoBackground: { backgroundColor: theme.legacy.colors.infoBackground },
        infoCard: { backgroundColor: theme.legacy.colors.infoCard },
        warnBackground: { backgroundColor: theme.legacy.colors.yellowSecondaryBg },
      },
    },
  },
  stretch: { alignSelf: 'stretch' },
  contentIcon: { ...gutters.sm1RMargin, top: 4 },
  titleWrapper: { ...gutters.xs2BMargin, alignItems: 'center', flexDirection: 'row' },
  titleAccessoryRight: { marginLeft: 'auto', position: 'absolute', right: -8, top: -8 },
}));
