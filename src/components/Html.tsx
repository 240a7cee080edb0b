import {lazy, Suspense} from 'react';
import {StyleSheet, Text, type StyleProp, type TextStyle} from 'react-native';
import {plainText} from '@/domain/html';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

// Loaded lazily: most screens show only plain text and don't need the HTML renderer.
const RichHtml = lazy(() => import('./RichHtml'));

type Props = {
  html: string | null | undefined;
  style?: StyleProp<TextStyle>;
  /** Renders plain text truncated to this many lines, e.g. in a list row. */
  numberOfLines?: number;
  /** The width that images are scaled down to. */
  contentWidth?: number;
};

/**
 * Renders HTML from the back end (pages, product descriptions, payment notes) in the theme's fonts and
 * colours.
 */
export function Html({html, style, numberOfLines, contentWidth}: Props) {
  const styles = useStyles();
  if (!html) return null;
  const plain = (
    <Text numberOfLines={numberOfLines} style={[styles.text, style]}>
      {plainText(html)}
    </Text>
  );
  if (numberOfLines || !/[<&]/.test(html)) return plain;
  return (
    <Suspense fallback={plain}>
      <RichHtml html={html} contentWidth={contentWidth} style={StyleSheet.flatten([styles.text, style])} />
    </Suspense>
  );
}

const useStyles = makeStyles(t => ({
  text: {...t.type('regular', 13, t.textSecondary), lineHeight: textScale(19)},
}));
