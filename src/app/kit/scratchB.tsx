/*
 * Mounts one section of examples as the root of an app of its own, chosen by the query string. The
 * parameter `s` names the section and `rtl` switches direction and language. Language and store
 * are set up before the root is registered.
 */
import {registerRootComponent} from 'expo';
import {ScrollView, View, Text} from 'react-native';
import {Provider} from 'react-redux';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {AppStore} from '@/store/store';
import {buildSettings} from '@/config';
import {Strings} from '@/languages/strings';
import {useTheme} from '@/theme/theme';
import {ProductCards} from './sections/ProductCards';
import {VendorCards} from './sections/VendorCards';
import {Tiles} from './sections/Tiles';
import {Skeletons} from './sections/Skeletons';
import {ListsAndTabs} from './sections/ListsAndTabs';

buildSettings.backEnd = 'http://localhost:4190';
const q = new URLSearchParams(location.search);
/**
 * The keys are the values that `s` accepts.
 */
const all: Record<string, () => any> = {ProductCards, VendorCards, Tiles, Skeletons, ListsAndTabs};
const S = AppStore.getState().initBoot as any;
function Page() {
  const t = useTheme();
  // Without `s` the product cards are shown.
  const Section = all[q.get('s') ?? 'ProductCards']!;
  return <View {...({dir: q.get('rtl') ? 'rtl' : 'ltr'} as any)} style={{flex: 1}}><ScrollView style={{flex: 1, backgroundColor: t.background}}><Section /></ScrollView></View>;
}
import {ActionTypes} from '@/store/actionTypes';
import {put} from '@/store/store';
// Any non-empty value counts, even `rtl=0`.
if (q.get('rtl')) Strings.setLanguage('ar');
// Makes the store reachable from the browser console.
(globalThis as any).AppStore = AppStore;
registerRootComponent(() => <GestureHandlerRootView style={{flex: 1}}><Provider store={AppStore}><Page /></Provider></GestureHandlerRootView>);
