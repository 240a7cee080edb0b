/*
 * Draws a promo code as a tappable card, in two layouts that take the same props, which lets the
 * offers list swap one for the other. One layout leads with an image, the other with a dashed tag
 * and an expiry date. Neither applies the code itself: a tap only calls onPress.
 */
import dayjs from 'dayjs';
import {Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {TransformedText} from '@/components/TransformedText';
import type {PromoCode} from '@/domain/cart/records';
import {Strings} from '@/languages/strings';
import {useCommonStyles} from '@/theme/common';
import {moderateScale, moderateScaleVertical, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {ColorPlaceholderImage} from './ColorPlaceholderImage';

/**
 * The fields are partial and data may be left out, in which case the cards fall back to an empty
 * object. That default covers undefined but not null.
 */
type Props = {data?: Partial<PromoCode>; onPress?: () => void};

/**
 * The screen width less two side paddings of 16, as the offers list sets them. If scaling left 32
 * unchanged, a width of 375 would give 343, and an image height of 343 * 0.4 = 137.2.
 */
const CARD_WIDTH = width - moderateScale(32);

/** A promo code with its image. */
export function CouponCard({data = {}, onPress}: Props) {
  const common = useCommonStyles();
  // The image gets a radius of 0 because the card already clips its corners; otherwise the image's
  // default of 4 would round its lower edge too.
  const styles = useStyles();
  return (
    <Tap onPress={onPress} activeOpacity={0.9} style={[common.shadowStyle, styles.card]}>
      <ColorPlaceholderImage
        source={data.image}
        width={CARD_WIDTH}
        height={CARD_WIDTH * 0.4}
        borderRadius={0}
      />
      <View style={styles.text}>
        <Text numberOfLines={2} style={styles.title}>
          {data.short_desc || data.title}
        </Text>
        <View style={styles.row}>
          <Text style={styles.code}>
            {Strings.COUPON} {data.name}
          </Text>
          <Text style={styles.apply}>{Strings.APPLYSMALL}</Text>
        </View>
      </View>
    </Tap>
  );
}

/** A promo code with its expiry date, for the third design. */
export function CouponCard3({data = {}, onPress}: Props) {
  const styles = useStyles();
  const expiry = dayjs(data.expiry_date);
  return (
    <Tap onPress={onPress} activeOpacity={0.9} style={[styles.card, styles.framed]}>
      <View style={styles.row}>
        <Text style={styles.tag}>
          {Strings.COUPON} {data.name}
        </Text>
        <TransformedText style={[styles.apply, styles.capitals]}>{Strings.APPLYSMALL}</TransformedText>
      </View>
      <Text numberOfLines={TITLE_LINES} style={styles.title}>
        {data.title}
      </Text>
      {data.expiry_date && expiry.isValid() ? (
        <Text style={styles.code}>
          {Strings.EXPIRES} {`\u200E${expiry.format('DD MMM,YYYY h:mm A')}`}
        </Text>
      ) : null}
    </Tap>
  );
}

/**
 * The row wraps, and the code and tag can shrink, so a long code name doesn't push the apply label
 * off the card.
 */
const useStyles = makeStyles(t => ({
  card: {overflow: 'hidden', borderRadius: t.radius.lg, backgroundColor: t.surface},
  framed: {gap: moderateScaleVertical(8), padding: moderateScale(14), borderWidth: 1, borderColor: t.border},
  text: {gap: 4, padding: moderateScale(14)},
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(10),
  },
  title: t.type('medium', 13),
  code: {...t.type('regular', 11, t.textSecondary), flexShrink: 1},
  apply: t.type('bold', 12, t.accent),
  capitals: {textTransform: 'uppercase'},
  tag: {
    ...t.type('medium', 11, t.accent),
    flexShrink: 1,
    paddingHorizontal: moderateScale(10),
    paddingVertical: 5,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: t.accent,
    borderRadius: t.radius.sm,
    backgroundColor: t.tint,
  },
}));
