import {LinearGradient} from 'expo-linear-gradient';
import {Text} from 'react-native';
import {Frosted} from '@/components/Frosted';
import {pictureAt} from '@/components/pictures/pictureAt';
import {ProgressiveImage} from '@/components/pictures/ProgressiveImage';
import {PressScale} from '@/components/PressScale';
import type {HomeCategory} from '@/domain/home/records';
import {pictureUrl} from '@/domain/image';
import {fill} from '@/theme/common';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  data: HomeCategory;
  text: string;
  size: {width: number; height: number};
  onPress: () => void;
};

/** Leaves the picture its colours and the name its contrast. */
const VEIL = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.3)'] as const;

/** A category's picture with its name on frosted glass. */
export function CategoryBlurTile({data: {image}, text, size, onPress}: Props) {
  const styles = useStyles();
  return (
    <PressScale onPress={onPress} style={styles.tile}>
      <ProgressiveImage
        thumbnailUrl={{uri: pictureUrl(image, '60/28')}}
        originalUrl={{uri: pictureAt(image, size.width, size.height)}}
        containerStyle={fill}
        style={styles.picture}
      />
      <LinearGradient colors={VEIL} style={fill} />
      <Frosted style={styles.caption}>
        <Text numberOfLines={2} style={styles.name}>
          {text}
        </Text>
      </Frosted>
    </PressScale>
  );
}

const useStyles = makeStyles(t => ({
  tile: {
    flex: 1,
    marginVertical: moderateScaleVertical(4),
    marginHorizontal: moderateScale(4),
    borderRadius: t.radius.lg,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
  caption: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    maxWidth: '92%',
    minHeight: moderateScaleVertical(30),
    paddingHorizontal: moderateScale(14),
    paddingVertical: 4,
    justifyContent: 'center',
    borderRadius: t.radius.xl,
  },
  name: {...t.type('bold', 13, '#FFFFFF'), lineHeight: textScale(18), textAlign: 'center'},
}));
