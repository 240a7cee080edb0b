import {Text} from 'react-native';
import {pictureAt} from '@/components/pictures/pictureAt';
import {ProgressiveImage} from '@/components/pictures/ProgressiveImage';
import {PressScale} from '@/components/PressScale';
import type {VendorCategory} from '@/domain/catalogue/vendor';
import {eitherPicture, pictureUrl} from '@/domain/image';
import {moderateScale, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** A celebrity or a shop's category. */
  data?: Partial<Pick<VendorCategory, 'name' | 'avatar' | 'image'>>;
  /** Its place in the list of three columns. */
  cardIndex: number;
  withTextBG?: boolean;
  onPress?: () => void;
};

const COLUMNS = 3;
const WIDTH = width / COLUMNS - moderateScale(16);
const HEIGHT = moderateScale(100);

/** Of the picture, for the shapes that keep its place. */
export const IMAGE_GRID_PICTURE = {cardWidth: WIDTH, height: HEIGHT};

/** A third of a row: a picture that sharpens, and a name. */
export function ImageGridCard({data = {}, cardIndex, withTextBG = false, onPress}: Props) {
  const styles = useStyles();
  const picture = eitherPicture(data.avatar, data.image);
  return (
    <PressScale onPress={onPress} style={[styles.card, cardIndex % COLUMNS === 1 && styles.middle]}>
      <ProgressiveImage
        thumbnailUrl={{uri: pictureUrl(picture, '30/40')}}
        originalUrl={{uri: pictureAt(picture, WIDTH, HEIGHT)}}
        containerStyle={styles.frame}
        style={styles.picture}
      />
      <Text numberOfLines={2} style={[styles.name, withTextBG && styles.onGround]}>
        {data.name}
      </Text>
    </PressScale>
  );
}

const useStyles = makeStyles(t => ({
  card: {width: WIDTH},
  middle: {marginHorizontal: moderateScale(8)},
  frame: {borderRadius: t.radius.md},
  picture: {width: WIDTH, height: HEIGHT},
  name: {
    ...t.type('medium', 13),
    marginTop: moderateScale(8),
    lineHeight: textScale(18),
    textAlign: 'center',
  },
  onGround: {fontSize: textScale(12), backgroundColor: t.background},
}));
