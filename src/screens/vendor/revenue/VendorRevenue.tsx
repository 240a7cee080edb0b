import {ScrollView, Text, View} from 'react-native';
import {NoDataView} from '@/components/lists/NoDataView';
import {TryAgain} from '@/components/lists/TryAgain';
import {Tap} from '@/components/Tap';
import type {RevenuePeriod} from '@/domain/order/store';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CARD_GAP, useCardListPadding} from '../cardList';
import {storeHeader, VendorModeScreen} from '../VendorModeScreen';
import {RevenueChart} from './RevenueChart';
import {useRevenue} from './useRevenue';

const periods: readonly {type: RevenuePeriod; title: string}[] = [
  {type: 'weekly', title: 'Weekly'},
  {type: 'monthly', title: 'Monthly'},
  {type: 'yearly', title: 'Yearly'},
];

/** The revenue and the number of orders of the selected store. */
export function VendorRevenue() {
  const {owned, period, togglePeriod, points, isStale, hasFailed, retry} = useRevenue();
  const styles = useStyles();
  const padding = useCardListPadding();
  return (
    <VendorModeScreen header={storeHeader(owned)} isBusy={isStale && !hasFailed}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.page, padding]}>
        <View style={styles.chips}>
          {periods.map(({type, title}) => (
            <Tap
              key={type}
              onPress={() => togglePeriod(type)}
              accessibilityState={{selected: type === period}}
              style={[styles.chip, type === period && styles.selectedChip]}
            >
              <Text style={[styles.title, type === period && styles.selectedTitle]}>{title}</Text>
            </Tap>
          ))}
        </View>
        {points?.length ? (
          <View style={isStale && styles.stale}>
            <RevenueChart points={points} />
          </View>
        ) : null}
        {hasFailed ? <TryAgain onPress={retry} /> : points?.length === 0 ? <NoDataView /> : null}
      </ScrollView>
    </VendorModeScreen>
  );
}

const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, gap: CARD_GAP},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginVertical: moderateScale(6)},
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: t.border,
    borderRadius: t.radius.md,
    backgroundColor: t.tint,
  },
  selectedChip: {borderColor: t.primary, backgroundColor: t.primary},
  title: t.type('medium', 13, t.accent),
  selectedTitle: {color: t.onPrimary},
  stale: {opacity: 0.4},
}));
