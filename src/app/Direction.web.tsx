import {useInsertionEffect, type ReactNode} from 'react';
import {I18nManager, StyleSheet, View, type ViewProps} from 'react-native';
import {app} from '@/platform/app';
import {selectLanguage} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

const dir = app.isRTL() ? 'rtl' : 'ltr';
const html = document.documentElement;
html.dir = dir;
// The carousel takes its direction from here, and React Native for Web leaves it unset.
I18nManager.isRTL = app.isRTL();

/**
 * Sets `dir`, which styles and children inherit, and the document's `lang`, which selects Chinese glyph
 * variants and the screen reader's voice.
 */
export function Direction({children}: {children: ReactNode}) {
  const language = useAppSelector(selectLanguage)?.sort_code;
  // Before the first layout, and only on a change: setting `lang` makes the browser restyle the whole page.
  useInsertionEffect(() => {
    if (language && html.lang !== language) html.lang = language;
  }, [language]);
  return (
    <View {...({dir} as ViewProps)} style={styles.container}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({container: {flex: 1}});
