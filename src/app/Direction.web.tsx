import {useEffect, type ReactNode} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {app} from '@/platform/app';
import {selectLanguage} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

const dir = app.isRTL() ? 'rtl' : 'ltr';
document.documentElement.dir = dir;

/**
 * A browser must be told the writing direction: styles and children follow the element that bears it. Which shapes
 * Chinese letters have, and with which voice a page is read out, depends on the language.
 */
export function Direction({children}: {children: ReactNode}) {
  const language = useAppSelector(selectLanguage)?.sort_code;
  useEffect(() => {
    if (language) document.documentElement.lang = language;
  }, [language]);
  return (
    <View {...({dir} as ViewProps)} style={styles.fills}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({fills: {flex: 1}});
