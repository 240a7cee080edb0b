/*
 * Edits an existing product rating: stars, photos and text. The screen holds no state of its own;
 * useReview supplies the draft, the setters and the submit action, and every control writes back
 * through it. Whether a draft exists decides between the form and the loading or failure views.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Card, CardPage} from '@/components/CardPage';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {PhotoStrip} from '@/components/pictures/PhotoStrip';
import {SkeletonRows} from '@/components/skeletons/SkeletonRows';
import {StarRow} from '@/components/StarRow';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {gutter, moderateScaleVertical, width} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {CommentCard} from './CommentCard';
import {useReview} from './useReview';

/** Edits the stars, text and photos of a product's rating. */
export function RateOrder({route}: StaticScreenProps<RouteParams['rateorder']>) {
  const theme = useTheme();
  // The draft is taken out by itself because it may be undefined, and the check below then narrows
  // it for the whole form. Params are read with optional chaining, so the hook also runs when the
  // route brings no rating.
  const {draft, ...model} = useReview(route.params?.item?.product_rating);
  // The draft is tested before the failure flag, so a failed refresh does not take away a form
  // that is already open. Retry shows only when there is no draft, and the skeleton covers the
  // time before either is known.
  return (
    <TitledScreen title={Strings.RATEORDER} busy={model.busy}>
      {/* No form before the rating has loaded: submitting an empty one would erase the stored review. */}
      {draft ? (
        <CardPage refreshControl={pullToRefresh(theme, model.isRefreshing, model.refresh)}>
          <Card>
            <View style={styles.stars}>
              <StarRow stars={draft.stars} size={40} onRate={model.setStars} />
            </View>
          </Card>
          <Card title={Strings.UPLOAD_IMAGE}>
            <PhotoStrip photos={draft.photos} onAdd={model.addPhoto} onRemove={model.removePhoto} />
          </Card>
          <CommentCard
            title={Strings.REVIEW}
            height={width / 2}
            value={draft.review}
            onChangeText={model.setReview}
          />
          <GradientButton btnText={Strings.SUBMIT} onPress={model.submit} />
        </CardPage>
      ) : model.hasFailed ? (
        <TryAgain onPress={model.retry} />
      ) : (
        <SkeletonRows count={3} height={120} style={styles.skeleton} />
      )}
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  stars: {alignItems: 'center', paddingTop: moderateScaleVertical(8)},
  skeleton: {padding: gutter},
});
