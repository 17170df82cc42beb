/*
 * Puts an icon and a text side by side in a card, with the text taking the width that is left.
 */
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { InfoIcon } from '../icons/InfoIcon';
import { Box } from '../layout/Box';
import { testProps } from '../layout/testProps';
import { SmR } from '../text/Text';
import { Card } from './Card';

interface InfoCardProps {
  /**
   * Rendered inside a text component, even when it is an element.
   */
  infoText?: ReactNode;
  /** In place of the info icon. */
  icon?: ReactElement;
  /**
   * Counts only for the built-in icon; with `icon` given it has no effect.
   */
  iconColor?: ComponentProps<typeof InfoIcon>['type'];
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A hint with an icon. */
export function InfoCard({
  infoText,
  icon,
  iconColor = 'warn',
  containerStyle,
  testID = 'info-card',
}: InfoCardProps) {
  // The fallback goes by `??`, so a null `icon` also brings the info icon and cannot be used to
  // have none.
  return (
    <Card style={containerStyle} testID={testID}>
      <Card.Content aiCenter flexDirection="row" shrink>
        {icon ?? <InfoIcon size="md" testID="info-icon" type={iconColor} />}
        <Box backgroundColor="transparent" flex={1} paddingHorizontal="sm2">
          <SmR {...testProps('info-card-text')}>{infoText}</SmR>
        </Box>
      </Card.Content>
    </Card>
  );
}
