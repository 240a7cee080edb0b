/*
 * Shows a product's picture, title and description with its add-on sets in a sheet, above a button
 * that confirms the choice. It holds no state: visibility, selection and errors belong to the
 * parent, and the add-on props pass straight through to `AddonGroups`. Neither closing nor
 * confirming hides the sheet from here, so the parent has to change `isVisible`.
 */
import {Image, ScrollView, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {Html} from '@/components/Html';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {Product} from '@/domain/catalogue/product';
import {mediaImage} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {hitSlopProp} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {height, moderateScaleVertical, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AddonGroups} from './AddonGroups';

/**
 * Taken from the parameters of `AddonGroups`, so a prop added there becomes part of this
 * component's props and is forwarded by the rest spread without further changes.
 */
type Props = Parameters<typeof AddonGroups>[0] & {
  productdetail: Product;
  isVisible: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

/**
 * A share of the screen height: 900 gives 200.
 */
const IMAGE_HEIGHT = height / 4.5;

/** A bottom sheet for selecting add-ons, shown before the product is added to the cart. */
export function AddonSelectionModal({productdetail, isVisible, onClose, onConfirm, ...addonProps}: Props) {
  const styles = useStyles();
  // Only the first translation is used. If there is none, title and description are undefined and
  // the add-ons still show.
  const translation = productdetail.translation?.[0];
  // The confirm button is outside the scroll view, so it stays in reach however long the add-on
  // list is. It calls `onConfirm` without checking the minimums. A parent that finds a set
  // incomplete can keep the sheet open and pass that set in `incompleteSets`.
  return (
    <BottomSheetModal
      label={Strings.ADDTOCART}
      isModalVisible={isVisible}
      mainContainerStyle={styles.sheet}
      innerViewContainerStyle={styles.inner}
      mainContainView={() => (
        <>
          <Tap
            onPress={onClose}
            hitSlop={hitSlopProp}
            accessibilityLabel={Strings.CANCEL}
            style={styles.close}
          >
            <Image source={ImageMap.crossC} />
          </Tap>
          <ScrollView bounces={false} style={styles.scroll}>
            <Picture
              source={mediaImage(productdetail.product_media?.[0])}
              prefix="proxy_url"
              width={width}
              height={IMAGE_HEIGHT}
              style={styles.image}
            />
            <View style={styles.content}>
              <Text numberOfLines={TITLE_LINES} style={styles.name}>
                {translation?.title}
              </Text>
              <Html html={translation?.body_html} />
              <DividerLine lineStyle={styles.divider} />
              <AddonGroups {...addonProps} />
            </View>
          </ScrollView>
          <GradientButton btnText={Strings.ADDTOCART} onPress={onConfirm} containerStyle={styles.confirm} />
        </>
      )}
    />
  );
}

/**
 * `inner` and `scroll` both need `flex: 1`: together they limit the scroll view to the space above
 * the button, within a sheet of 90% of the screen height. `paddingTop` is zeroed as well because
 * React Native prefers it over `padding`. The close button comes before the scroll view in the
 * markup, so it needs its `zIndex` to stay on top of the picture.
 */
const useStyles = makeStyles(t => ({
  sheet: {height: height * 0.9, paddingHorizontal: 0},
  inner: {flex: 1, padding: 0, paddingTop: 0},
  close: {position: 'absolute', zIndex: 1, top: 10, alignSelf: 'center'},
  scroll: {flex: 1},
  image: {width: '100%', borderTopStartRadius: t.radius.xxl, borderTopEndRadius: t.radius.xxl},
  content: {paddingHorizontal: 20, paddingVertical: moderateScaleVertical(14)},
  name: t.type('bold', 16),
  divider: {marginVertical: 10},
  confirm: {marginHorizontal: 20, marginTop: 10},
}));
