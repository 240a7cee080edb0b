import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectCurrency, selectLanguage, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {width} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {useListOptions} from './listOptions';
import {OrderList} from './OrderList';

/** What a customer has ordered: what is under way, and what is over. */
export function MyOrders() {
  const {ground, background} = useTheme();
  const options = useListOptions();
  const isSignedIn = useAppSelector(selectSignedIn);
  const language = useAppSelector(selectLanguage)?.id;
  const currency = useAppSelector(selectCurrency)?.id;
  const [shown, setShown] = useState({type: options.tabs[0]!.type, taps: 0});

  const wasSentAway = useRef(false);
  useOnFocus(() => {
    if (isSignedIn) return;
    if (!wasSentAway.current) openRoute('outerScreen');
    wasSentAway.current = !wasSentAway.current; // whoever comes back without signing in may look around
  });

  // A further tap on the tab that is shown leads back to its top.
  const open = (type: typeof shown.type) => {
    if (isSignedIn) setShown({type, taps: shown.taps + 1});
    else openRoute('login');
  };

  return (
    <ScreenWrapper underBar bgColor={ground}>
      <HeaderBar centerTitle={Strings[options.title]} headerStyle={{backgroundColor: background}} />
      <TextTabBar
        tabBarItems={options.tabs.map(({type, title}) => ({
          type,
          title: Strings[title],
          isActive: type === shown.type,
        }))}
        onPress={({type}) => open(type)}
        customContainerStyle={{backgroundColor: background}}
        customTextContainerStyle={styles.tab}
      />
      <OrderList
        key={[shown.type, language, currency].join()}
        type={shown.type}
        taps={shown.taps}
        options={options}
      />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  tab: {width: width / 2, paddingHorizontal: 4},
});
