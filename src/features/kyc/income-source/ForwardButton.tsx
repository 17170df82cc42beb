/*
 * A full-width button with an arrow after its title, shared by the steps of the income
 * declaration.
 */
import { useUnistyles } from 'react-native-unistyles';
import { Button, type ButtonProps } from '@/design-system/buttons/Button';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';

/** Leads on to the next step. */
export function ForwardButton(props: Omit<ButtonProps, 'testID'>) {
  const { brand, main } = useUnistyles().theme.colors;
  // The arrow gets its colour here, so it has to follow the disabled state by itself.
  const color = props.disabled ? brand.text.onMuted : main.text.onBg;
  return (
    <Button
      block
      icon={<ArrowForwardIcon color={color} />}
      invertIcon
      testID="next-account-handler"
      {...props}
    />
  );
}
