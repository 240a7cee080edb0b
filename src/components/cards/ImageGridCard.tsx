import {FittedText} from '@/components/FittedText';
import {ProgressiveImage} from '@/components/pictures/ProgressiveImage';
import {sizedImageUrl} from '@/components/pictures/sizedImageUrl';
import {PressScale} from '@/components/PressScale';
import type {VendorCategory} from '@/domain/catalogue/vendor';
import {mergeImageRefs, resolveImageUrl} from '@/domain/image';
import {moderateScale, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** A celebrity or a vendor's category. */
  data?: Partial<Pick<VendorCategory, 'name' | 'avatar' | 'image'>>;
  /** The card's index in the three-column grid. */
  cardIndex: number;
  withTextBG?: boolean;
  onPress?: () => void;
};

const COLUMNS = 3;
const WIDTH = width / COLUMNS - moderateScale(16);
const HEIGHT = moderateScale(100);

/** Size of the card's image, for matching skeletons. */
export const GRID_IMAGE_SIZE = {cardWidth: WIDTH, height: HEIGHT};

/** A card for a three-column grid: a progressively loaded image and a name. */
export function ImageGridCard({data = {}, cardIndex, withTextBG = false, onPress}: Props) {
  const styles = useStyles();
  const image = mergeImageRefs(data.avatar, data.image);
  return (
    <PressScale onPress={onPress} style={[styles.card, cardIndex % COLUMNS === 1 && styles.middleColumn]}>
      <ProgressiveImage
        thumbnailUrl={{uri: resolveImageUrl(image, '30/40', 'proxy_url')}}
        originalUrl={{uri: sizedImageUrl(image, WIDTH, HEIGHT, 'proxy_url')}}
        containerStyle={styles.imageContainer}
        style={styles.image}
      />
      <FittedText width={WIDTH} style={[styles.name, withTextBG && styles.nameWithBackground]}>
        {data.name}
      </FittedText>
    </PressScale>
  );
}

const useStyles = makeStyles(t => ({
  card: {width: WIDTH},
  middleColumn: {marginHorizontal: moderateScale(8)},
  imageContainer: {borderRadius: t.radius.md},
  image: {width: WIDTH, height: HEIGHT},
  name: {
    ...t.type('medium', 13),
    marginTop: moderateScale(8),
    lineHeight: textScale(18),
    textAlign: 'center',
  },
  nameWithBackground: {fontSize: textScale(12), backgroundColor: t.background},
}));
