/*
 * Fills a disc in the theme's positive colour and leaves the tick as a hole in it. It takes no
 * props, so callers cannot resize or recolour it.
 */
import { useUnistyles } from 'react-native-unistyles';
import { SolidIcon } from './drawing/SolidIcon';

export function TickWithBackgroundIcon() {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[48, 48]}
      color={theme.colors.positive.text.primary}
      shape="M4.5 24a20 20 0 1 0 40 0a20 20 0 1 0 -40 0ZM17.56 23.44L21.96 27.84L31.4 17.73A1.5 1.5 0 0 1 33.6 19.77L23.1 31.02A1.5 1.5 0 0 1 20.94 31.06L15.44 25.56A1.5 1.5 0 0 1 17.56 23.44Z"
    />
  );
}
