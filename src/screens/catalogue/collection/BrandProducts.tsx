/*
 * Shows a brand's products below its banner image. BrandProducts takes the brand from the route
 * and passes it to Products, where useCollection supplies the title, the owner's image and the
 * products for the grid.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {ListScreen} from '@/components/ListScreen';
import {Picture} from '@/components/pictures/Picture';
import type {BrandProductsParams} from '@/domain/catalogue/routeData';
import {DomainConstants} from '@/domain/constants';
import {resolveImageUrl} from '@/domain/image';
import {useCollection} from '@/models/catalogue/useCollection';
import type {RouteParams} from '@/routing/params';
import {sliderWidth} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {CollectionGrid} from './CollectionGrid';

export function BrandProducts({route}: StaticScreenProps<RouteParams['BrandProducts']>) {
  const {data} = route.params;
  // The key remounts Products when the route receives another brand id, so no state of the
  // previous brand is carried over.
  return <Products key={data.id} params={data} />;
}

// The image is requested in the banner's own proportions, so that it fills the banner without being cropped.
const BANNER_SIZE = {width: sliderWidth, height: sliderWidth / 3};
/**
 * This must keep the 3 to 1 ratio of BANNER_SIZE: a sliderWidth of 360 gives a banner of 360 by
 * 120, the same proportions as 1200 by 400.
 */
const IMAGE_SIZE = '1200/400';

function Products({params}: {params: BrandProductsParams}) {
  const model = useCollection(params, {kind: 'brand'});
  // If this yields no image, the banner is null and the sort bar stands alone in the grid's
  // header.
  const image = resolveImageUrl(model.owner.image, IMAGE_SIZE);
  return (
    <ListScreen title={model.title} searchScope={{type: DomainConstants.BRAND, id: params.id}}>
      <CollectionGrid
        model={model}
        bannerHeight={BANNER_SIZE.height}
        banner={
          image ? (
            <Picture source={image} contentFit="contain" {...BANNER_SIZE} style={styles.banner} />
          ) : null
        }
      />
    </ListScreen>
  );
}

const styles = StyleSheet.create({banner: {alignSelf: 'center', borderRadius: radius.lg}});
