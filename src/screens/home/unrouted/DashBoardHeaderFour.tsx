/*
 * Draws a header bar whose form depends on two inputs. `home.isLoading` chooses between a skeleton
 * and the bar, and the `is_hyperlocal` preference decides whether the location button follows the
 * logo.
 */
import {Image, Text, View} from 'react-native';
import {RowPairSkeleton} from '@/components/skeletons/RowPairSkeleton';
import {isSet} from '@/domain/flag';
import type {HomeModel} from '@/models/home/useHome';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {LocationButton} from '../DashBoardHeaderOne';
import {TenantLogo} from '../TenantLogo';

const BAR_HEIGHT = moderateScaleVertical(20);

/** A fixed caption, the tenant's logo and the current location. */
export function DashBoardHeaderFour({home}: {home: HomeModel}) {
  const styles = useStyles();
  const isHyperlocal = useAppSelector(state => isSet(selectPreferences(state).is_hyperlocal));
  // This return has to stay below the hooks. Above them, the number of hooks called would change
  // when loading ends, and React would throw.
  if (home.isLoading)
    return <RowPairSkeleton heightLeft={BAR_HEIGHT} heightRight={BAR_HEIGHT} viewStyles={styles.skeleton} />;
  // Without the location button the caption column takes `grow`, which fills the free width and
  // pushes the logo to the end of the bar. In hyperlocal mode the column keeps its natural width
  // and leaves the rest of the bar to the logo and `LocationButton`.
  return (
    <View style={styles.bar}>
      <Image source={ImageMap.ic_cross} style={styles.cross} resizeMode="contain" />
      <View style={!isHyperlocal && styles.grow}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>Your location</Text>
          <Image source={ImageMap.chev_down} style={styles.chevron} resizeMode="contain" />
        </View>
        <Text style={styles.road}>Unnamed Road</Text>
      </View>
      <TenantLogo />
      {isHyperlocal ? <LocationButton /> : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  skeleton: {marginVertical: moderateScaleVertical(20)},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    minHeight: moderateScale(60),
    paddingHorizontal: gutter,
  },
  grow: {flex: 1},
  cross: {width: 22, height: 22, tintColor: t.text},
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: 4},
  title: t.type('bold', 12),
  chevron: {width: 12, height: 12, tintColor: t.accent},
  road: t.type('regular', 11, t.textSecondary),
}));
