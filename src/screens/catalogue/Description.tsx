/*
 * Renders the string in a text element, or nothing when it is null, undefined or empty.
 */
import {Text} from 'react-native';

export function Description({html}: {html: string | null | undefined}) {
  return html ? <Text>{html}</Text> : null;
}
