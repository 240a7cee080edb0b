import {View} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {PressScale} from '@/components/PressScale';
import type {Brand} from '@/domain/catalogue/product';
import {isSvg} from '@/domain/image';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const WIDTH = width / 3 - moderateScale(16);
const HEIGHT = moderateScale(80);

/** A tile for a three-column grid: a brand's logo or a category's image, and its name. */
export function LogoTile({data = {}, onPress}: {data?: Partial<Brand>; onPress?: () => void}) {
  const styles = useStyles();
  const logo = data.icon || data.image;
  return (
    <PressScale onPress={onPress} style={styles.tile}>
      <View style={styles.box}>
        <Picture
          source={logo}
          width={WIDTH}
          height={HEIGHT}
          contentFit={isSvg(logo) ? 'contain' : 'cover'}
          style={[styles.logo, isSvg(logo) && styles.svg]}
        />
      </View>
      <FittedText numberOfLines={3} width={WIDTH} style={styles.name}>
        {data.name || data.translation?.[0]?.title}
      </FittedText>
    </PressScale>
  );
}

const useStyles = makeStyles(t => ({
  tile: {width: WIDTH, marginHorizontal: moderateScale(8)},
  box: {alignItems: 'center'},
  logo: {borderRadius: t.radius.md},
  svg: {width: moderateScale(96), backgroundColor: 'transparent'},
  name: {...t.type('regular', 11, t.textSecondary), marginTop: moderateScaleVertical(6), textAlign: 'center'},
}));
