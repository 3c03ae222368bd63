/*
 * Draws the word "lazy" and nothing else, without props or state.
 */
import {Text} from 'react-native';
export default function L() {
  return <Text>lazy</Text>;
}
