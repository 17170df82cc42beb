/*
 * Draws one pressable row that serves as a menu entry, as a single checkbox or as a label with two
 * separate checkboxes. A press runs in a fixed order: the caller's handler, then the flip of the
 * box, then the analytics event and the navigation callback. The state of the boxes lives in a
 * hook that is given both the checked prop and whatever the handler returned, so a box can change
 * before a write has finished. The layout flags also decide which element takes the press: the row
 * itself, or each box.
 */
import { type ComponentType, memo, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { CheckboxBlankLineIcon } from '@/design-system/icons/CheckboxBlankLineIcon';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { BsR, SmR } from '@/design-system/text/Text';
import { accountStyles } from './accountStyles';
import { CheckboxFillIcon } from './icons/CheckboxFillIcon';
import { DisabledByDefaultIcon } from './icons/DisabledByDefaultIcon';
import { useCheckMark } from './useCheckMark';

export interface AccountItemProps {
  /**
   * Handed back to onPress and onSecondPress, so one handler can serve a whole list and keep the
   * same identity for memo.
   */
  id: string;
  label: string;
  subLabel?: string;
  icon?: ComponentType<IconProps>;
  testID: string;

  /**
   * Sent on each press that is not disabled, without waiting for the write, so a press whose write
   * fails later is counted too.
   */
  mixpanelEvent?: string;
  mixPanelParams?: Readonly<Record<string, unknown>>;
  /** A screen of the main stack. */
  navigateTo?: string;
  /** The address of a page. */
  link?: string;
  openUrlExternally?: boolean;
  /**
   * Called last on each press that is not disabled, also when neither navigateTo nor link is set.
   * The receiver has to cope with both being undefined.
   */
  handleAccountPress?: (navigateTo?: string, openUrlExternally?: boolean, link?: string) => void;
  /** May return the promise of a write: a box that the press flipped goes back when it fails. */
  onPress?: (id: string) => unknown;
  /** The same for the second box. */
  onSecondPress?: (id: string) => unknown;
  /** Presses change nothing. The row looks the same. */
  disabled?: boolean;

  disableBorder?: boolean;
  /**
   * On unless switched off, and independent of showRightComponent. A row that wants just its own
   * component at the right must set this to false.
   */
  showRightIcon?: boolean;
  rightIcon?: ComponentType<IconProps>;
  /**
   * Needed for rightComponent to appear. It also narrows the text from 0.9 to 0.7 of the space,
   * except in a row with two boxes.
   */
  showRightComponent?: boolean;
  rightComponent?: ReactNode;

  /**
   * The whole row then acts as the checkbox and is announced as one. It uses firstChecked and
   * onPress.
   */
  showCheckBox?: boolean;
  /** Two columns of boxes. The row itself cannot be pressed then. */
  showTwoCheckBox?: boolean;
  firstChecked?: boolean;
  secondChecked?: boolean;
  /**
   * Puts a fixed drawing in place of the box, which cannot be pressed. It has no effect on the
   * single box of showCheckBox.
   */
  disableFirstCheckBox?: boolean;
  disableSecondCheckBox?: boolean;
  /** What stands over the two columns, for screen readers. */
  columnNames?: readonly [first: string, second: string];
}

/** A row of a menu or of a list of preferences. */
export const AccountItem = memo(function AccountItem({
  id,
  label,
  subLabel,
  icon: Icon,
  testID,
  mixpanelEvent,
  mixPanelParams,
  navigateTo,
  link,
  openUrlExternally = false,
  handleAccountPress,
  onPress,
  onSecondPress,
  disabled = false,
  disableBorder = false,
  showRightIcon = true,
  rightIcon: RightIcon = ChevronRightIcon,
  showRightComponent = false,
  rightComponent,
  showCheckBox = false,
  showTwoCheckBox = false,
  firstChecked = false,
  secondChecked = false,
  disableFirstCheckBox = false,
  disableSecondCheckBox = false,
  columnNames,
}: AccountItemProps) {
  const iconColor = useUnistyles().theme.colors.main.text.tertiary;
  const [isFirstChecked, flipFirst] = useCheckMark(firstChecked);
  const [isSecondChecked, flipSecond] = useCheckMark(secondChecked);

  // Serves the row as well as the first of two boxes. When disabled it returns before anything
  // happens, so no event is sent either.
  function handleFirstPress() {
    if (disabled) return;
    const write = onPress?.(id);
    // A plain menu row has no box to flip. The result of onPress goes along so that the hook can
    // follow a write that is still under way.
    if (showCheckBox || showTwoCheckBox) flipFirst(write);
    follow();
  }

  // Needs no check for a box, since it is attached to the second box alone.
  function handleSecondPress() {
    if (disabled) return;
    flipSecond(onSecondPress?.(id));
    follow();
  }

  function follow() {
    if (mixpanelEvent) trackEventOfUser(mixpanelEvent, { ...mixPanelParams });
    handleAccountPress?.(navigateTo, openUrlExternally, link);
  }

  // Shared by both kinds of row. The column name is added to the label of each box because the two
  // would otherwise read the same: "Orders" with the columns "Email" and "SMS" gives "Orders,
  // Email" and "Orders, SMS".
  const content = (
    <>
      <View
        style={[
          accountStyles.accountItemContent,
          showTwoCheckBox ? accountStyles.accountItemWithTwoCheckbox : styles.content,
        ]}
      >
        {Icon && (
          <View style={gutters.sm1RMargin}>
            <Icon color={iconColor} height={24} width={24} />
          </View>
        )}
        <View
          style={
            showTwoCheckBox ? styles.wideText : showRightComponent ? styles.narrowText : styles.text
          }
        >
          <BsR>{label}</BsR>
          {subLabel && (
            <SmR color="main.text.secondary" style={gutters.xs2TMargin}>
              {subLabel}
            </SmR>
          )}
        </View>
      </View>
      {showCheckBox && <CheckMark isChecked={isFirstChecked} />}
      {showTwoCheckBox && (
        <View style={[styles.boxes, gutters.sm2RMargin]}>
          <BoxCell
            label={columnNames ? `${label}, ${columnNames[0]}` : label}
            isAvailable={!disableFirstCheckBox}
            isChecked={isFirstChecked}
            onPress={handleFirstPress}
            testID={`${testID}-first-box`}
          />
          <BoxCell
            label={columnNames ? `${label}, ${columnNames[1]}` : label}
            isAvailable={!disableSecondCheckBox}
            isChecked={isSecondChecked}
            onPress={handleSecondPress}
            testID={`${testID}-second-box`}
          />
        </View>
      )}
      {showRightIcon && <RightIcon color={iconColor} />}
      {showRightComponent && rightComponent}
    </>
  );

  const style = [accountStyles.accountItem, disableBorder && styles.withoutBorder];
  // With two boxes each of them is a control of its own, which one around them would hide.
  if (showTwoCheckBox) {
    // A plain view without a press handler, so a tap beside the boxes does nothing.
    return (
      <View style={[style, gutters.noHPadding]} testID={testID}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole={showCheckBox ? 'checkbox' : 'button'}
      aria-checked={showCheckBox ? isFirstChecked : undefined}
      onPress={handleFirstPress}
      style={style}
      {...testProps(testID)}
    >
      {content}
    </Pressable>
  );
});

interface BoxCellProps {
  /** What the box decides, for screen readers. */
  label: string;
  isAvailable: boolean;
  isChecked: boolean;
  onPress(): void;
  testID: string;
}

/**
 * The hit slop widens the touch area by 10 on each side, as the drawing itself is a small target.
 */
const BoxCell = ({ label, isAvailable, isChecked, onPress, testID }: BoxCellProps) => (
  <View style={styles.cell}>
    {isAvailable ? (
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="checkbox"
        aria-checked={isChecked}
        hitSlop={10}
        onPress={onPress}
        {...testProps(testID)}
      >
        <CheckMark isChecked={isChecked} />
      </Pressable>
    ) : (
      <DisabledByDefaultIcon />
    )}
  </View>
);

function CheckMark({ isChecked }: { isChecked: boolean }) {
  const emptyColor = useUnistyles().theme.colors.main.text.tertiary;
  return (
    <View style={styles.mark}>
      {isChecked ? <CheckboxFillIcon /> : <CheckboxBlankLineIcon color={emptyColor} />}
    </View>
  );
}

/**
 * The flex values are shares of the row: with two boxes the text block and the boxes divide the
 * width, and each cell takes half of the boxes' part, which keeps the columns aligned from row to
 * row.
 */
const styles = StyleSheet.create({
  withoutBorder: { borderBottomWidth: 0 },
  content: { flexGrow: 1, flexShrink: 1 },
  text: { flex: 0.9 },
  narrowText: { flex: 0.7 },
  wideText: { flex: 1 },
  boxes: { flex: 0.3, flexDirection: 'row' },
  // The drawings differ in height, and the rows below would move with each tap.
  mark: { height: 25, justifyContent: 'center' },
  cell: { alignItems: 'center', flex: 0.5 },
});
