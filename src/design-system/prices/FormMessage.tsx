/*
 * Shows one message of a form in the colour of its type, with an optional icon before it.
 * `renderWhen` steers both the fade and the row itself: the row is handed over only while it is
 * true, and the `FadeAnimation` around it stays in place.
 */
import { isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { FadeAnimation } from '../feedback/FadeAnimation';
import { commonStyles } from '../layout/commonStyles';
import { Flex, type FlexProps } from '../layout/Flex';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { LegacyText } from '../text/LegacyText';

/**
 * Text colours by message type. `other` also serves a type that is not in this table at run time.
 */
const COLORS = { error: 'error', success: 'success', other: 'textPrimary' } as const;

export interface FormMessageProps {
  message?: ReactNode;
  messageType?: 'error' | 'success' | 'other';
  renderWhen?: boolean;
  truncate?: boolean;
  /** An element before the text; anything else is ignored. */
  icon?: ReactNode;
  containerProps?: FlexProps;
  /**
   * Names the row, and the text inside it with "/text" added: "login" gives "login/text".
   */
  testID?: string;
}

/** What a form has to say, in a row that fades in. */
export function FormMessage({
  message,
  messageType = 'other',
  renderWhen = true,
  truncate,
  icon,
  containerProps,
  testID,
}: FormMessageProps) {
  return (
    <FadeAnimation visible={renderWhen}>
      {renderWhen && (
        <Flex
          alignItems="center"
          {...containerProps}
          style={[gutters.xs2TMargin, containerProps?.style]}
          {...testProps(testID)}
        >
          {isValidElement(icon) && <View style={gutters.xs2RMargin}>{icon}</View>}
          <LegacyText
            align="left"
            color={COLORS[messageType] ?? COLORS.other}
            style={commonStyles.flexShrink1}
            truncate={truncate}
            variant="b3Regular"
            {...testProps(testID && `${testID}/text`)}
          >
            {message}
          </LegacyText>
        </Flex>
      )}
    </FadeAnimation>
  );
}
