/*
 * Shows the tenant's intro images as slides, with dots and a start button below. The pager reports
 * its position through setPage, and the dots read it back. The button is shown on all slides, so
 * the user can leave without paging to the end, and it resets navigation to the tabs.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Dots} from '@/components/carousel/Dots';
import {Pager} from '@/components/carousel/Pager';
import {Picture} from '@/components/pictures/Picture';
import {resolveImageUrl} from '@/domain/image';
import {Strings} from '@/languages/strings';
import {back} from '@/platform/back';
import {resetTo} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {setItem} from '@/store/storage';
import {height, moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = StaticScreenProps<RouteParams['app_intro']>;

/** Leaves room for the dots and the button. Tenants design their images for this size. */
const IMAGE_HEIGHT = Math.round(height - 250);
/**
 * Requested from the image address in the same whole pixels the slide is laid out in. A window of
 * 390 by 844 gives a height of 844 - 250 = 594 and the size '390/594'.
 */
const IMAGE_SIZE = `${Math.round(width)}/${IMAGE_HEIGHT}`;

/** The tenant's intro slides. They are marked as seen on mount, so they appear only once. */
export function AppIntro({route}: Props) {
  const {images} = route.params;
  const [page, setPage] = useState(0);
  const {bottom} = useSafeAreaInsets();
  const styles = useStyles();
  // Stored on mount rather than on the button press, so closing the app halfway through the slides
  // still counts as having seen them.
  useEffect(() => setItem('firstTime', true), []);
  // The listener answers true to each back event, which claims it as handled, so the start button
  // is the way out. The value back.listen returns becomes the effect's cleanup.
  useEffect(() => back.listen(() => true), []);
  return (
    <View style={styles.screen}>
      <Pager
        pages={images}
        onPageChange={setPage}
        style={styles.slides}
        renderPage={image => (
          <Picture
            source={resolveImageUrl(image.file_name, IMAGE_SIZE)}
            width={width}
            height={IMAGE_HEIGHT}
            contentFit="cover"
          />
        )}
      />
      <View style={[styles.footer, {paddingBottom: Math.max(bottom, moderateScale(20))}]}>
        <Dots count={images.length} active={page} />
        <GradientButton
          btnText={Strings.START}
          onPress={() => resetTo('tabRoutes')}
          containerStyle={styles.startButton}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  screen: {flex: 1, backgroundColor: t.background},
  slides: {flexGrow: 0, height: IMAGE_HEIGHT, borderBottomStartRadius: 28, borderBottomEndRadius: 28},
  footer: {flex: 1, justifyContent: 'space-evenly'},
  startButton: {marginHorizontal: moderateScale(25)},
}));
