import type {StaticScreenProps} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {FlatList, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Dots} from '@/components/carousel/Dots';
import {Picture} from '@/components/pictures/Picture';
import {pictureUrl} from '@/domain/image';
import {Strings} from '@/languages/strings';
import {resetTo} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {back} from '@/platform/back';
import {setItem} from '@/store/storage';
import {height, moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = StaticScreenProps<RouteParams['app_intro']>;

/** What is left of the screen holds the dots and the button. Tenants make their pictures for this size. */
const PICTURE_HEIGHT = Math.round(height - 250);
const SIZE = `${Math.round(width)}/${PICTURE_HEIGHT}`;

/** The tenant's pictures, shown once: it counts as seen as soon as it is there. */
export function AppIntro({route}: Props) {
  const {images} = route.params;
  const [page, setPage] = useState(0);
  const {bottom} = useSafeAreaInsets();
  const styles = useStyles();
  useEffect(() => setItem('firstTime', true), []);
  useEffect(() => back.listen(() => true), []);
  return (
    <View style={styles.page}>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.pictures}
        data={images}
        keyExtractor={(_, index) => String(index)}
        renderItem={({item}) => (
          <Picture
            of={pictureUrl(item.file_name, SIZE)}
            width={width}
            height={PICTURE_HEIGHT}
            contentFit="cover"
          />
        )}
        viewabilityConfig={viewability}
        onViewableItemsChanged={({viewableItems}) => setPage(viewableItems[0]?.index ?? 0)}
      />
      <View style={[styles.below, {paddingBottom: Math.max(bottom, moderateScale(20))}]}>
        <Dots count={images.length} active={page} />
        <GradientButton
          btnText={Strings.START}
          onPress={() => resetTo('tabRoutes')}
          containerStyle={styles.start}
        />
      </View>
    </View>
  );
}

const viewability = {itemVisiblePercentThreshold: 60};

const useStyles = makeStyles(t => ({
  page: {flex: 1, backgroundColor: t.background},
  pictures: {flexGrow: 0, height: PICTURE_HEIGHT, borderBottomStartRadius: 28, borderBottomEndRadius: 28},
  below: {flex: 1, justifyContent: 'space-evenly'},
  start: {marginHorizontal: moderateScale(25)},
}));
