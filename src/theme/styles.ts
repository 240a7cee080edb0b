import {StyleSheet, type ImageStyle, type TextStyle, type ViewStyle} from 'react-native';
import {useTheme, type Theme} from './theme';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/** Styles made from the theme: built once for each theme object, however many widgets use them. */
export function makeStyles<S extends Styles>(make: (theme: Theme) => S): () => S {
  let built: {for: Theme; styles: S} | undefined;
  return function useStyles() {
    const theme = useTheme();
    if (built?.for !== theme) built = {for: theme, styles: StyleSheet.create(make(theme)) as S};
    return built.styles;
  };
}
