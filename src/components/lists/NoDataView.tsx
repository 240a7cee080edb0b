import {
  Image,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** Nothing is drawn until it is known whether there is anything. */
  isLoading?: boolean;
  text?: string;
  image?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** What a list shows when it has nothing to show. */
export function NoDataView({isLoading, text, image, containerStyle, textStyle}: Props) {
  const styles = useStyles();
  if (isLoading) return null;
  return (
    <View style={[styles.middle, containerStyle]}>
      <Image source={image ?? ImageMap.noDataFound2} />
      <Text style={[styles.text, textStyle, styles.colour]}>{text ?? Strings.NODATAFOUND}</Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(20)},
  text: {...t.type('regular', 14), marginTop: moderateScaleVertical(12), textAlign: 'center'},
  colour: {color: t.textSoft},
}));
