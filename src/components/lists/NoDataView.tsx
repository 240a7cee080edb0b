/*
 * Fills the space of an empty list with a centred image above a line of text, each with a default
 * that the caller can replace. The default image depends on the tenant, which is asked on render.
 */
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
import {isClient} from '@/models/tenant/isClient';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  /** Hides the view while the list is still loading. */
  isLoading?: boolean;
  text?: string;
  image?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Can't change the text colour: the theme's secondary colour comes later in the style array and
   * wins.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** The empty state of a list. */
export function NoDataView({isLoading, text, image, containerStyle, textStyle}: Props) {
  const styles = useStyles();
  // Comes after `useStyles`, because hooks must run on every render, also while the list is
  // loading.
  if (isLoading) return null;
  return (
    <View style={[styles.centered, containerStyle]}>
      <Image source={image ?? (isClient('teskil') ? ImageMap.noDataFound3 : ImageMap.noDataFound2)} />
      <Text style={[styles.text, textStyle, styles.textColour]}>{text ?? Strings.NO_DATA_FOUND}</Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  centered: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(20)},
  text: {...t.type('regular', 14), marginTop: moderateScaleVertical(12), textAlign: 'center'},
  textColour: {color: t.textSecondary},
}));
