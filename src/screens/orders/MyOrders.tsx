/*
 * Puts the order list under a tab bar and decides what a guest gets to see. The chosen tab feeds
 * the list, which is rebuilt whenever tab, language or currency changes. The return picker lives
 * here rather than in the list: the list only opens it, and its busy state covers the whole
 * screen.
 */
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {UnfinishedBooking} from '@/components/booking/UnfinishedBooking';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectCurrency, selectLanguage, selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {gutter} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {ReturnPicker} from './feedback/ReturnPicker';
import {useReturnPicker} from './feedback/useReturnPicker';
import {useOrderOptions} from './orderOptions';
import {OrderList} from './OrderList';

/** The order history, with tabs for active and past orders. */
export function MyOrders() {
  const {groupedBackground, background} = useTheme();
  const options = useOrderOptions();
  const isSignedIn = useAppSelector(selectSignedIn);
  const language = useAppSelector(selectLanguage)?.id;
  const currency = useAppSelector(selectCurrency)?.id;
  // `taps` goes up with each tap, so tapping the active tab still changes a prop of the list. The
  // first tab is the initial one, so `options.tabs` must not be empty.
  const [tab, setTab] = useState({type: options.tabs[0]!.type, taps: 0});
  const returnPicker = useReturnPicker();

  // A ref, because the flag must outlast renders and changing it needs no new one.
  const skipsNextRedirect = useRef(false);
  // For a guest the visits alternate: the first focus sets the flag and opens the other screen,
  // coming back clears it and stays here, and the next focus redirects again. Without the flag,
  // going back would lead straight to the other screen again.
  useOnFocus(() => {
    if (isSignedIn) return;
    if (skipsNextRedirect.current) {
      skipsNextRedirect.current = false;
      return;
    }
    skipsNextRedirect.current = true; // for a guest who comes back from it
    openRoute('outerScreen');
  });

  // Tapping the active tab again scrolls its list to the top.
  const open = (type: typeof tab.type) => {
    // A guest's tap leads to the login and leaves the tab as it was.
    if (isSignedIn) setTab({type, taps: tab.taps + 1});
    else openRoute('login');
  };

  // The list's key, such as "past,3,1", holds what its contents depend on, so a change mounts a
  // new list with fresh state. `taps` is left out of it, or a second tap would rebuild the list
  // instead of reaching it as a prop.
  return (
    <ScreenWrapper extendsUnderTabBar bgColor={groupedBackground} isLoadingB={returnPicker.busy}>
      <HeaderBar centerTitle={Strings[options.title]} headerStyle={{backgroundColor: background}} />
      <TextTabBar
        tabBarItems={options.tabs.map(({type, title}) => ({
          type,
          title: Strings[title],
          isActive: type === tab.type,
        }))}
        onPress={({type}) => open(type)}
        customContainerStyle={{backgroundColor: background}}
        scrollEnabled={false}
      />
      <UnfinishedBooking kind="ride" style={styles.notice} />
      <UnfinishedBooking kind="courier" style={styles.notice} />
      <OrderList
        key={[tab.type, language, currency].join()}
        type={tab.type}
        taps={tab.taps}
        options={options}
        onReturn={options.offersReturns && tab.type === 'past' ? returnPicker.open : undefined}
      />
      <ReturnPicker model={returnPicker} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  notice: {marginTop: gutter, marginHorizontal: gutter},
});
