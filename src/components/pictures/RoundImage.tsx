/*
 * Shows a picture cropped to a circle by scaling one diameter and using it for both sides.
 */
import type {ImageStyle, StyleProp} from 'react-native';
import {moderateScale} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {Picture} from './Picture';

type Props = {
  /**
   * A string, so Picture uses it as it stands and derives no sized URL.
   */
  img?: string;
  /** The diameter before scaling. */
  size?: number;
  imgStyle?: StyleProp<ImageStyle>;
};

export function RoundImage({img, size = 76, imgStyle}: Props) {
  const diameter = moderateScale(size);
  return (
    <Picture
      source={img}
      width={diameter}
      height={diameter}
      style={[{borderRadius: radius.full}, imgStyle]}
    />
  );
}
