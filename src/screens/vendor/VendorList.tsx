/*
 * Lists the stores passed in the route parameters and marks the current one. Pressing a store
 * saves it in the app's state and then opens the screen named by screenType, so the choice reaches
 * other screens through that state and not through route parameters. Nothing is loaded here: with
 * no stores in the parameters, the empty notice is shown.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {Image, ScrollView, Text} from 'react-native';
import {Actions} from '@/actions/actions';
import {NoDataView} from '@/components/lists/NoDataView';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {OwnedStore} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {ImageMap, PlaceholderImages} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CARD_GAP, useCardListPadding} from './cardList';
import {VendorModeScreen} from './VendorModeScreen';

/**
 * Translates the caller's screenType into the route to open after a choice.
 */
const returnRoutes = {Orders: 'vendorOrder', Products: 'vendorProduct', Revenue: 'vendorRevenue'} as const;
const LOGO_SIZE = moderateScale(48);

/** Lets an owner choose the store that all vendor mode screens show. */
export function VendorList({route: {params = {}}}: StaticScreenProps<RouteParams['vendorlist']>) {
  // Each parameter has a fallback, and so has the whole object, so the screen also opens without
  // parameters. It then shows an empty list.
  const {selectedVendor, allVendors = [], screenType = 'Revenue'} = params;
  // The saved choice wins over the route parameter, which only matters until a store has been
  // saved. The mark therefore follows a new choice even if the parameters still name the old
  // store.
  const current = useAppSelector(state => state.order.storeSelectedVendor) ?? selectedVendor;
  const card = useCardStyles();
  const styles = useStyles();
  const padding = useCardListPadding();

  function choose(store: OwnedStore) {
    // Saved before navigating, so that the screen being opened can find the new store. The
    // fallback on the next line covers a screenType that has no entry in returnRoutes.
    Actions.savedSelectedVendor(store);
    openRoute(returnRoutes[screenType] ?? 'vendorRevenue');
  }

  return (
    <VendorModeScreen header={{centerTitle: Strings.AVAILABLE_STORE}}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.list, padding]}>
        {allVendors.length ? null : <NoDataView />}
        {allVendors.map(store => {
          // Compared as strings because an id may be a number in one source and text in the other:
          // 17 and "17" match. With no current store the right side is "undefined", which matches
          // no real id.
          const selected = String(store.id) === String(current?.id);
          return (
            <Tap
              key={store.id}
              onPress={() => choose(store)}
              accessibilityState={{selected}}
              style={[card.card, card.row]}
            >
              <Picture
                source={store.logo}
                width={LOGO_SIZE}
                height={LOGO_SIZE}
                fallback={PlaceholderImages.logoUrl}
                style={styles.logo}
              />
              <Text style={[card.title, card.flex]}>{store.name}</Text>
              {selected ? <Image source={ImageMap.done} style={card.icon} /> : null}
            </Tap>
          );
        })}
      </ScrollView>
    </VendorModeScreen>
  );
}

/**
 * Growing to the full height gives the empty notice the whole screen to sit in, while a long list
 * still scrolls.
 */
const useStyles = makeStyles(t => ({
  list: {flexGrow: 1, gap: CARD_GAP},
  logo: {borderRadius: t.radius.full},
}));
