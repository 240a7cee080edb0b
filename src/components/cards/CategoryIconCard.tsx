import {View} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {HomeCategory} from '@/domain/home/records';
import {isSvg} from '@/domain/image';
import {moderateScale, moderateScaleVertical, renderedTextSize, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const ICON_SIZE = moderateScale(50);
const CIRCLE_SIZE = moderateScale(60);
const NAME_WIDTH = moderateScale(74);
const NAME_GAP = moderateScaleVertical(6);
const NAME_LINE_HEIGHT = 14;

/** The height with a name of two lines. */
export const CATEGORY_ICON_CARD_HEIGHT = CIRCLE_SIZE + NAME_GAP + 2 * renderedTextSize(NAME_LINE_HEIGHT);

/** A category on the home screen: an icon in a circle, with the name below. */
export function CategoryIconCard({data = {}, onPress}: {data?: Partial<HomeCategory>; onPress?: () => void}) {
  const styles = useStyles();
  return (
    <Tap onPress={onPress} activeOpacity={0.9} style={styles.tile}>
      <View style={styles.circle}>
        <Picture
          source={data.icon}
          width={ICON_SIZE}
          height={ICON_SIZE}
          style={[styles.icon, !isSvg(data.icon) && styles.round]}
        />
      </View>
      <FittedText width={NAME_WIDTH} style={styles.name}>
        {data.name}
      </FittedText>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  tile: {alignItems: 'center', paddingHorizontal: moderateScale(2)},
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: t.radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.surfaceVariant,
  },
  icon: {backgroundColor: 'transparent'},
  round: {borderRadius: t.radius.full},
  name: {
    ...t.type('regular', 10, t.textSecondary),
    marginTop: NAME_GAP,
    lineHeight: textScale(NAME_LINE_HEIGHT),
    textAlign: 'center',
  },
}));
