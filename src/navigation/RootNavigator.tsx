import {
  NavigationContainer,
  type NavigationAction,
  type Theme as NavigationTheme,
} from '@react-navigation/native';
import type {FirstStop} from '@/domain/tenant/firstStop';
import {useTheme} from '@/theme/theme';
import {navigationReady, navigationRef} from './navigate';
import {rootStack} from './rootStack';
import {Screens} from './Screens';

/** The frame of the whole app. `first` is where it opens. */
export function RootNavigator({first}: {first: FirstStop}) {
  const {dark, primary, background, surface, text, border, danger, fonts} = useTheme();
  const font = (fontFamily: string) => ({fontFamily, fontWeight: 'normal' as const});
  const theme: NavigationTheme = {
    dark,
    colors: {primary, background, card: surface, text, border, notification: danger},
    fonts: {
      regular: font(fonts.regular),
      medium: font(fonts.medium),
      bold: font(fonts.bold),
      heavy: font(fonts.bold),
    },
  };
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={{routes: [first]}}
      navigationInChildEnabled
      onReady={navigationReady}
      documentTitle={{enabled: false}}
    >
      <Screens rows={rootStack} />
    </NavigationContainer>
  );
}
