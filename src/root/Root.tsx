/*
 * Draws one fixed line of text, without props or state.
 */
import { Text } from 'react-native';

export function Root() {
  return <Text>Vantu Exchange India</Text>;
}
