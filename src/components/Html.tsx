import {lazy, Suspense} from 'react';
import {StyleSheet, Text, type StyleProp, type TextStyle} from 'react-native';
import {plainText} from '@/domain/html';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

// Few screens show more than plain text; the others do without the reader of HTML.
const RichHtml = lazy(() => import('./RichHtml'));

type Props = {
  html: string | null | undefined;
  style?: StyleProp<TextStyle>;
  /** Shows only so many lines, as plain text: for rows of a list. */
  lines?: number;
};

/** Text of pages, products and payments as the back end writes it, in the app's own letters and colours. */
export function Html({html, style, lines}: Props) {
  const styles = useStyles();
  if (!html) return null;
  const plain = (
    <Text numberOfLines={lines} style={[styles.text, style]}>
      {plainText(html)}
    </Text>
  );
  if (lines || !/[<&]/.test(html)) return plain;
  return (
    <Suspense fallback={plain}>
      <RichHtml html={html} style={StyleSheet.flatten([styles.text, style])} />
    </Suspense>
  );
}

const useStyles = makeStyles(t => ({
  text: {...t.type('regular', 13, t.textSoft), lineHeight: textScale(19)},
}));
