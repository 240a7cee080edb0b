import {StyleSheet, type ImageStyle, type TextStyle, type ViewStyle} from 'react-native';
import {textStart} from './direction';
import {useTheme, type Theme} from './theme';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/**
 * Aligns text styles to the start of the line by default, whatever the text's language. A style without both
 * a font family and a size only modifies another one, so it must not reset the alignment.
 */
const alignTextToStart = <S extends Styles>(styles: S): S =>
  Object.fromEntries(
    Object.entries(styles).map(([name, style]) => [
      name,
      'fontFamily' in style && 'fontSize' in style ? {textAlign: textStart, ...style} : style,
    ]),
  ) as S;

/**
 * Creates a hook for themed styles. They are built once per theme and shared by all components that use them.
 */
export function makeStyles<S extends Styles>(factory: (theme: Theme) => S): () => S {
  let cached: {theme: Theme; styles: S} | undefined;
  return function useStyles() {
    const theme = useTheme();
    if (cached?.theme !== theme)
      cached = {theme, styles: StyleSheet.create(alignTextToStart(factory(theme))) as S};
    return cached.styles;
  };
}
