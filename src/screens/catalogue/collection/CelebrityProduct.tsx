/*
 * Shows a celebrity's products below a banner made from their portrait. CelebrityProduct passes
 * the route's data to Products, keyed by id so that another celebrity starts with fresh state. The
 * model's owner supplies the avatar, which PortraitBanner draws twice: once blurred as the
 * background and once sharp in the middle.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {ListScreen} from '@/components/ListScreen';
import {Picture} from '@/components/pictures/Picture';
import type {CelebrityProductParams} from '@/domain/catalogue/routeData';
import {resolveImageUrl, type ImageRef} from '@/domain/image';
import {useCollection} from '@/models/catalogue/useCollection';
import {RemotePicture} from '@/platform/remotePicture';
import type {RouteParams} from '@/routing/params';
import {fill} from '@/theme/common';
import {gutter, moderateScale, width} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {CollectionGrid} from './CollectionGrid';

export function CelebrityProduct({route}: StaticScreenProps<RouteParams['celebrityDetail']>) {
  const {data} = route.params;
  return <Products key={data.id} params={data} />;
}

const BANNER_HEIGHT = width / 2;
/**
 * Smaller than the banner, so that a margin remains: if `width` is 400 and the scaled 24 stays 24,
 * the banner is 200 high and the portrait 176, which leaves 12 above and 12 below.
 */
const PORTRAIT_SIZE = BANNER_HEIGHT - moderateScale(24);

function Products({params}: {params: CelebrityProductParams}) {
  const model = useCollection(params, {kind: 'celebrity'});
  const {avatar} = model.owner;
  return (
    <ListScreen title={model.title}>
      <CollectionGrid
        model={model}
        bannerHeight={BANNER_HEIGHT}
        banner={avatar ? <PortraitBanner avatar={avatar} /> : null}
      />
    </ListScreen>
  );
}

/**
 * The order of the layers matters, as later siblings are drawn over earlier ones: the scrim
 * darkens the blurred background but not the portrait that follows it.
 */
const PortraitBanner = ({avatar}: {avatar: ImageRef}) => (
  <View style={styles.banner}>
    {/* Scaling up a tiny version blurs it, on every platform and at no cost while scrolling. */}
    <RemotePicture source={resolveImageUrl(avatar, '8/4')} style={fill} />
    <View style={[fill, styles.scrim]} />
    <Picture source={avatar} width={PORTRAIT_SIZE} height={PORTRAIT_SIZE} style={styles.portrait} />
  </View>
);

/**
 * Without `overflow: 'hidden'` the background and the scrim would stick out past the banner's
 * rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    width: width - 2 * gutter,
    height: BANNER_HEIGHT,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.lg,
  },
  scrim: {backgroundColor: 'rgba(0, 0, 0, 0.6)'},
  portrait: {borderRadius: radius.full},
});
