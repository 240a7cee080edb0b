import type {ImageStyle, StyleProp} from 'react-native';
import {moderateScale} from '@/theme/sizes';
import {Picture} from './Picture';

type Props = {img?: string; /** Across, before scaling. */ size?: number; imgStyle?: StyleProp<ImageStyle>};

export function RoundImage({img, size = 76, imgStyle}: Props) {
  const across = moderateScale(size);
  return <Picture of={img} width={across} height={across} style={[{borderRadius: across / 2}, imgStyle]} />;
}
