/*
 * Draws a fixed-size category card that calls onPress when tapped. The name and the icon are
 * placed independently: the name follows the card's padding, while the icon is positioned
 * absolutely and takes no room from the text.
 */
import {View} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {HomeCategory} from '@/domain/home/records';
import {moderateScale, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * Exported so that the loading boxes of the category row have the same size as the cards that
 * replace them.
 */
export const STRIP_CARD_SIZE = moderateScale(145);
const ICON_SIZE = moderateScale(80);

/** A square card for a horizontal list of categories: the name on top, the icon in the lower corner. */
export function CategoryStripCard({data, onPress}: {data: HomeCategory; onPress: () => void}) {
  const styles = useStyles();
  // The text width is the card less its padding on both sides: 145 - 24 = 121 before scaling. It
  // has to change together with the padding.
  return (
    <Tap onPress={onPress} activeOpacity={0.9} style={styles.card}>
      <FittedText width={STRIP_CARD_SIZE - moderateScale(24)} style={styles.name}>
        {data.name}
      </FittedText>
      <View style={styles.corner}>
        <Picture
          source={data.icon}
          prefix="proxy_url"
          width={ICON_SIZE}
          height={ICON_SIZE}
          contentFit="contain"
          style={styles.icon}
        />
      </View>
    </Tap>
  );
}

/**
 * The corner uses end rather than right, so the icon changes sides in a right-to-left layout.
 */
const useStyles = makeStyles(t => ({
  card: {
    width: STRIP_CARD_SIZE,
    height: STRIP_CARD_SIZE,
    padding: moderateScale(12),
    borderRadius: t.radius.xl,
    backgroundColor: t.surfaceVariant,
  },
  name: {...t.type('bold', 15), lineHeight: textScale(19)},
  corner: {position: 'absolute', bottom: moderateScale(8), end: moderateScale(8)},
  icon: {backgroundColor: 'transparent'},
}));
