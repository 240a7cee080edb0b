import {StyleSheet, type ImageStyle, type TextStyle, type ViewStyle} from 'react-native';
import {textStart} from './direction';
import {useTheme, type Theme} from './theme';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/**
 * A text stands at the start of its line unless its style says otherwise, whatever language it is in. A style without
 * a size only varies another one and leaves the alignment alone.
 */
const textsAtStart = <S extends Styles>(styles: S): S =>
  Object.fromEntries(
    Object.entries(styles).map(([name, style]) => [
      name,
      'fontFamily' in style && 'fontSize' in style ? {textAlign: textStart, ...style} : style,
    ]),
  ) as S;

/** Styles made from the theme: built once for each theme object, however many widgets use them. */
export function makeStyles<S extends Styles>(make: (theme: Theme) => S): () => S {
  let built: {for: Theme; styles: S} | undefined;
  return function useStyles() {
    const theme = useTheme();
    if (built?.for !== theme) built = {for: theme, styles: StyleSheet.create(textsAtStart(make(theme))) as S};
    return built.styles;
  };
}
