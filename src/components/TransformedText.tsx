import {StyleSheet, Text, type TextProps} from 'react-native';
import {currentLanguage} from '@/languages/strings';

type Props = Omit<TextProps, 'children'> & {children: string | undefined};

/**
 * A text whose `textTransform: 'uppercase'` follows the app's language, which matters for the two Turkish letters i. By
 * itself, iOS follows no language, and Android that of the phone.
 */
export function TransformedText({children, ...props}: Props) {
  const isUpperCase = StyleSheet.flatten(props.style)?.textTransform === 'uppercase';
  return <Text {...props}>{isUpperCase ? children?.toLocaleUpperCase(currentLanguage()) : children}</Text>;
}
