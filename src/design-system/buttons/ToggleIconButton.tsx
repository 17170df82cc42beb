/*
 * Picks an icon, a style and a test id by one flag and hands them to a small IconButton.
 */
import type { ReactElement } from 'react';
import { devInvariantError } from '@/config/layout/developmentHooks';
import { IconButton, type IconButtonProps } from './IconButton';

export interface ToggleIconButtonProps
  extends Pick<IconButtonProps, 'accessibilityLabel' | 'hitSlop' | 'testID'> {
  iconDefault: ReactElement;
  iconToggled: ReactElement;
  isToggled?: boolean;
  /**
   * Gets the press event, not the new state. The icon stays as it is until the caller passes
   * another isToggled.
   */
  onToggle?: IconButtonProps['onPress'];
  iconDefaultStyle?: IconButtonProps['style'];
  iconToggledStyle?: IconButtonProps['style'];
  hide?: boolean;
}

/** Shows one of two icons. The caller keeps the state. */
export function ToggleIconButton({
  iconDefault,
  iconToggled,
  isToggled,
  onToggle,
  iconDefaultStyle,
  iconToggledStyle,
  hide = false,
  hitSlop = 3,
  accessibilityLabel,
  testID,
}: ToggleIconButtonProps) {
  devInvariantError(testID, 'ToggleIconButton', 'ToggleIconButton is missing a testID');
  // Nothing is left in the layout, not even an empty box.
  if (hide) return null;
  // The id changes with the state: "eye" becomes "eye-off" or "eye-on", and IconButton adds
  // "/iconButton" to it.
  return (
    <IconButton
      accessibilityLabel={accessibilityLabel}
      hitSlop={hitSlop}
      icon={isToggled ? iconToggled : iconDefault}
      onPress={onToggle}
      size="sm"
      style={isToggled ? iconToggledStyle : iconDefaultStyle}
      testID={testID && `${testID}-${isToggled ? 'on' : 'off'}`}
    />
  );
}
ToggleIconButton.displayName = 'ToggleIconButton';
