/*
 * Draws a disc with a cross inside it, as one shape in the theme's negative text colour.
 */
import { useUnistyles } from 'react-native-unistyles';
import { SolidIcon } from './drawing/SolidIcon';

/**
 * The test id is the only prop, so callers cannot set the size or colour.
 */
export function CrossWithBackgroundIcon({ testId = 'cross-icon-with-background' }) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[48, 48]}
      color={theme.colors.negative.text.primary}
      shape="M4.5 24a20 20 0 1 0 40 0a20 20 0 1 0 -40 0ZM24.5 26.12L29.69 31.31A1.5 1.5 0 0 0 31.81 29.19L26.62 24L31.81 18.81A1.5 1.5 0 0 0 29.69 16.69L24.5 21.88L19.31 16.69A1.5 1.5 0 0 0 17.19 18.81L22.38 24L17.19 29.19A1.5 1.5 0 0 0 19.31 31.31Z"
      testID={testId}
    />
  );
}
