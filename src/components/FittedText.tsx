import {PixelRatio, StyleSheet, Text, type TextProps} from 'react-native';

type Props = Omit<TextProps, 'children'> & {
  children: string | null | undefined;
  /** The width that the longest word has to fit into. */
  width: number;
};

/** Estimates the width of a word in bold type, in relation to the font size, with a little room to spare. */
function wordWidth(word: string) {
  let width = 0;
  for (const letter of word)
    width += 'fijlrtI'.includes(letter) ? 0.33 : 'mwMW'.includes(letter) ? 0.95 : 0.63;
  return width;
}

/** Splits a text where a line can break. Chinese text has no spaces, but can break after any character. */
export const splitWords = (text = '') => text.split(/[\s\u3400-\u9FFF]/);

/** A name in a narrow tile. It shrinks if a word would be broken, which large text does to most words. */
export function FittedText({children, width, style, ...rest}: Props) {
  const fontSize = StyleSheet.flatten(style)?.fontSize ?? 14; // the platforms' default
  const words = splitWords(children ?? '');
  const fontScale = Math.min(PixelRatio.getFontScale(), rest.maxFontSizeMultiplier ?? Infinity);
  const fittingSize = width / (Math.max(...words.map(wordWidth)) * fontScale);
  return (
    <Text numberOfLines={2} {...rest} style={[style, {fontSize: Math.min(fontSize, fittingSize)}]}>
      {children}
    </Text>
  );
}
