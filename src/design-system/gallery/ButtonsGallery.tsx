/*
 * Shows the button components side by side in their variants, sizes and states, for a look at all
 * of them on one page. Two lists drive the repeated samples: `VARIANTS` for `Button`, and `KINDS`
 * for `VantuButton`. The samples between and after them show one special case each, such as a long
 * title or an accessory. The state of the gallery is a single flag for the eye button; the other
 * buttons have no press handler.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Button, type ButtonVariant } from '../buttons/Button';
import { IconButton } from '../buttons/IconButton';
import { ToggleIconButton } from '../buttons/ToggleIconButton';
import { VantuButton, type VantuButtonProps } from '../buttons/VantuButton';
import { ArrowForwardIcon } from '../icons/ArrowForwardIcon';
import { CloseIcon } from '../icons/CloseIcon';
import { EyeIcon } from '../icons/EyeIcon';
import { EyeSlashedIcon } from '../icons/EyeSlashedIcon';
import { ShareLineIcon } from '../icons/ShareLineIcon';
import { gutters } from '../layout/gutters';
import { Sample } from './Sample';

/**
 * The type rejects a misspelt variant but does not notice one that is absent, so a new variant has
 * to be added here by hand. Each entry is also a key and the stem of three test ids: `tab` gives
 * `tab`, `tab-off` and `tab-busy`. It must therefore occur once.
 */
const VARIANTS: ButtonVariant[] = [
  'primary-t1',
  'success-t1',
  'error-t1',
  'tab',
  'tab-active',
  'primary-bordered',
  'text',
  'default',
];

/**
 * Chosen pairs, not every combination: `secondary` and `loEm` come with `brand` alone. A pair
 * forms the key of its sample and must be unique. Each one draws three sizes and a disabled medium
 * button, so the first gives test ids from `primary-brand-large` to `primary-brand-off`.
 */
const KINDS: Pick<VantuButtonProps, 'kind' | 'type'>[] = [
  { type: 'primary', kind: 'brand' },
  { type: 'primary', kind: 'negative' },
  { type: 'primary', kind: 'positive' },
  { type: 'secondary', kind: 'brand' },
  { type: 'loEm', kind: 'brand' },
];

/**
 * Holds buttons that keep their own width. The samples with `block` do without it, since they are
 * meant to take the width of their parent.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

export function ButtonsGallery() {
  // The toggle gets its state from outside, so the flag has to live here: without the update in
  // `onToggle`, `isToggled` would stay false after a press.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <View style={{ gap: 12 }}>
      {VARIANTS.map((variant) => (
        <Sample key={variant} name={`Button ${variant}: normal, disabled, loading`}>
          <Row>
            <Button
              variant={variant}
              title="Buy BTC"
              style={gutters.sm2HPadding}
              testID={variant}
            />
            <Button
              variant={variant}
              title="Buy BTC"
              disabled
              style={gutters.sm2HPadding}
              testID={`${variant}-off`}
            />
            <Button
              variant={variant}
              title="Buy BTC"
              loading
              style={gutters.sm2HPadding}
              testID={`${variant}-busy`}
            />
          </Row>
        </Sample>
      ))}
      <Sample name="Button as wide as its parent, with an icon after the title">
        <Button
          block
          title="Verify Now"
          icon={<ArrowForwardIcon color="white" />}
          invertIcon
          testID="wide"
        />
      </Sample>
      <Sample name="Button with a title that is too long">
        <Button
          block
          truncate
          title="Download the statement of all trades of this financial year"
          icon={<ShareLineIcon color="white" width={20} height={20} />}
          testID="long"
        />
      </Sample>
      {KINDS.map(({ type, kind }) => (
        <Sample key={`${type}-${kind}`} name={`VantuButton ${type} ${kind}: sizes, disabled`}>
          <Row>
            {(['large', 'medium', 'small'] as const).map((size) => (
              <VantuButton
                key={size}
                type={type}
                kind={kind}
                size={size}
                title="Next"
                testID={`${type}-${kind}-${size}`}
              />
            ))}
            <VantuButton
              type={type}
              kind={kind}
              size="medium"
              title="Next"
              disabled
              testID={`${type}-${kind}-off`}
            />
          </Row>
        </Sample>
      ))}
      <Sample name="VantuButton with an accessory that follows the press">
        <VantuButton
          block
          type="secondary"
          title="Next"
          accessoryRight={(pressed) => <ArrowForwardIcon color={pressed ? 'white' : undefined} />}
          testID="accessory"
        />
      </Sample>
      <Sample name="IconButton md, sm, disabled; ToggleIconButton">
        <Row>
          <IconButton icon={<CloseIcon size="sm" />} testID="close" />
          <IconButton icon={<CloseIcon size="xs" />} size="sm" testID="close-small" />
          <IconButton icon={<CloseIcon size="sm" />} disabled testID="close-off" />
          <ToggleIconButton
            iconDefault={<EyeSlashedIcon />}
            iconToggled={<EyeIcon />}
            isToggled={isVisible}
            onToggle={() => setIsVisible(!isVisible)}
            testID="eye"
          />
        </Row>
      </Sample>
    </View>
  );
}

/**
 * Wrapping moves buttons that do not fit to the next line, and the gap then separates the lines as
 * well. Centring keeps the large, medium and small sizes on a common middle line.
 */
const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing.sm },
}));
