import type {StaticScreenProps} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {Dimensions, FlatList, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Picture} from '@/components/pictures/Picture';
import {pictureUrl} from '@/domain/image';
import {Strings} from '@/languages/strings';
import {startAt} from '@/navigation/navigate';
import type {RouteParams} from '@/navigation/params';
import {back} from '@/platform/back';
import {setItem} from '@/store/storage';
import {height, moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = StaticScreenProps<RouteParams['app_intro']>;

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
        data={images}
        keyExtractor={(_, index) => String(index)}
        renderItem={({item}) => (
          <Picture
            of={pictureUrl(item.file_name, screenSize())}
            width={width}
            height={height * 0.9}
            contentFit="cover"
          />
        )}
        viewabilityConfig={{itemVisiblePercentThreshold: 60}}
        onViewableItemsChanged={({viewableItems}) => setPage(viewableItems[0]?.index ?? 0)}
      />
      <View style={styles.dots}>
        {images.map((_, index) => (
          <View key={index} style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
      <GradientButton
        btnText={Strings.START}
        onPress={() => startAt('tabRoutes')}
        containerStyle={[styles.start, {marginBottom: Math.max(bottom, moderateScale(20))}]}
      />
    </View>
  );
}

/** Made for the whole screen, whatever part of it the app has. */
function screenSize() {
  const screen = Dimensions.get('screen');
  return `${Math.round(screen.width)}/${Math.round(screen.height - 250)}`;
}

const useStyles = makeStyles(t => ({
  page: {flex: 1, backgroundColor: t.background},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: moderateScale(18)},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: t.border},
  current: {width: 22, backgroundColor: t.accent},
  start: {marginHorizontal: moderateScale(25)},
}));
