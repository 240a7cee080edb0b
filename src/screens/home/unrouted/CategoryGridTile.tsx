/*
 * Draws one pressable category tile, an icon in a bordered frame above the category's name. The
 * image format decides both the size of the icon and its place in the frame.
 */
import {View} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {HomeCategory} from '@/domain/home/records';
import {isSvg} from '@/domain/image';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** A category's icon in a frame, a quarter of its row wide. */
export function CategoryGridTile({data: {icon, name}, onPress}: {data: HomeCategory; onPress: () => void}) {
  const styles = useStyles();
  // An SVG is drawn at 45 and moved to the frame's bottom end corner by `inCorner`; other images
  // are drawn at 50 and stay centred.
  const size = isSvg(icon) ? 45 : 50;
  return (
    <Tap onPress={onPress} activeOpacity={0.9} style={styles.cell}>
      <View style={[styles.frame, isSvg(icon) && styles.inCorner]}>
        <Picture source={icon} prefix="proxy_url" width={size} height={size} style={styles.icon} />
      </View>
      <FittedText width={moderateScale(76)} style={styles.name}>
        {name}
      </FittedText>
    </Tap>
  );
}

/**
 * Four cells of 25% fill a row exactly, so the space between them is padding inside the cell. A
 * column gap in the parent would push the fourth tile onto the next line.
 */
const useStyles = makeStyles(t => ({
  cell: {width: '25%', alignItems: 'center', gap: 6, paddingHorizontal: 2},
  frame: {
    width: moderateScale(72),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: t.radius.md,
    borderColor: t.border,
  },
  inCorner: {alignItems: 'flex-end', justifyContent: 'flex-end', padding: 4},
  icon: {borderRadius: t.radius.sm, backgroundColor: 'transparent'},
  name: {...t.type('regular', 11), textAlign: 'center'},
}));
