import {Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {HomeCategory} from '@/domain/home/records';
import {isDrawing} from '@/domain/image';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const ICON = moderateScale(50);
const DISC = moderateScale(60);

/** A home category: its icon on a disc, its name below. */
export function CategoryIconCard({data = {}, onPress}: {data?: Partial<HomeCategory>; onPress?: () => void}) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} dim={0.9} style={styles.tile}>
      <View style={styles.disc}>
        <Picture
          of={data.icon}
          width={ICON}
          height={ICON}
          style={[styles.icon, !isDrawing(data.icon) && styles.round]}
        />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {data.name}
      </Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  tile: {alignItems: 'center', paddingHorizontal: moderateScale(2)},
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.sunken,
  },
  icon: {backgroundColor: 'transparent'},
  round: {borderRadius: ICON / 2},
  name: {...t.type('regular', 10, t.textSoft), marginTop: moderateScaleVertical(6), textAlign: 'center'},
}));
