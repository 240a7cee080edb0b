/*
 * Turns the vendor's optional facts into one wrapping row, leaving out whichever are missing.
 * Distance and time are plain Fact items, while the offers item is pressable and opens
 * OffersSheet, whose visibility is held here as local state.
 */
import {useState} from 'react';
import {Image, Text, View, type ImageSourcePropType} from 'react-native';
import {Tap} from '@/components/Tap';
import type {PromoCode} from '@/domain/cart/records';
import type {Vendor} from '@/domain/catalogue/vendor';
import {minutesRange} from '@/domain/catalogue/vendorView';
import {Strings} from '@/languages/strings';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {OffersSheet} from './OffersSheet';

/** A vendor's distance, delivery time and offers, as far as it has them. */
export function InfoRow({vendor, offers}: {vendor: Vendor; offers: readonly PromoCode[]}) {
  const styles = useStyles();
  const [isOffersSheetOpen, setOffersSheetOpen] = useState(false);
  const distance = vendor.lineOfSightDistance;
  // The result is tested for being empty below, so a vendor without a usable time gets no clock
  // icon and no lone unit.
  const minutes = minutesRange(vendor.timeofLineOfSightDistance);
  // Comes after the hooks, which must run in the same order on every render. With nothing to show,
  // returning null also spares the parent's column an empty row with a gap around it.
  if (!distance && !minutes && !offers.length) return null;
  return (
    <View style={styles.row}>
      {distance ? <Fact icon={ImageMap.ic_pinIcon} text={distance} /> : null}
      {minutes ? <Fact icon={ImageMap.ic_timeIcon} text={`${minutes} ${Strings.MINS}`} /> : null}
      {offers.length ? (
        <Tap onPress={() => setOffersSheetOpen(true)} hitSlop={8} style={styles.offers}>
          <Fact icon={ImageMap.ic_offersIcon} text={Strings.OFFERS} />
          <Image source={ImageMap.goRight} resizeMode="contain" style={[styles.arrow, mirrored]} />
        </Tap>
      ) : null}
      <OffersSheet isVisible={isOffersSheetOpen} offers={offers} onClose={() => setOffersSheetOpen(false)} />
    </View>
  );
}

/**
 * Keeps icon and text together as one flex item, so wrapping moves a whole fact to the next line.
 */
function Fact({icon, text}: {icon: ImageSourcePropType; text: string}) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The automatic start margin pushes the offers to the end edge, whichever facts precede them. The
 * arrow's mirrored style turns it for right-to-left layouts.
 */
const useStyles = makeStyles(t => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 18,
    paddingHorizontal: gutter,
  },
  fact: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28},
  icon: {width: 18, height: 18, tintColor: t.accent},
  text: t.type('medium', 12),
  offers: {flexDirection: 'row', alignItems: 'center', gap: 4, marginStart: 'auto'},
  arrow: {width: 12, height: 12, tintColor: t.textMuted},
}));
