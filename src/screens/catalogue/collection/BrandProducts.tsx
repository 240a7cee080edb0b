import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {ListScreen} from '@/components/ListScreen';
import {LetterboxedPicture} from '@/components/pictures/LetterboxedPicture';
import type {BrandProductsParams} from '@/domain/catalogue/routeData';
import {DomainConstants} from '@/domain/constants';
import {useCollection} from '@/models/catalogue/useCollection';
import type {RouteParams} from '@/routing/params';
import {gutter, width} from '@/theme/sizes';
import {radius} from '@/theme/tokens';
import {CollectionGrid} from './CollectionGrid';

export function BrandProducts({route}: StaticScreenProps<RouteParams['BrandProducts']>) {
  const {data} = route.params;
  return <Products key={data.id} params={data} />;
}

const BANNER_SIZE = {width: width - 2 * gutter, height: width / 3};

function Products({params}: {params: BrandProductsParams}) {
  const model = useCollection(params, {kind: 'brand'});
  const {image} = model.owner;
  return (
    <ListScreen title={model.title} searchScope={{type: DomainConstants.BRAND, id: params.id}}>
      <CollectionGrid
        model={model}
        bannerHeight={BANNER_SIZE.height}
        banner={image ? <LetterboxedPicture source={image} {...BANNER_SIZE} style={styles.banner} /> : null}
      />
    </ListScreen>
  );
}

const styles = StyleSheet.create({banner: {alignSelf: 'center', borderRadius: radius.lg}});
