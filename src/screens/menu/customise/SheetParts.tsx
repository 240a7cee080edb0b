import type {ReactNode} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GradientButton} from '@/components/buttons/GradientButton';
import {MediaBannerCarousel} from '@/components/carousel/MediaBannerCarousel';
import {VariantSets} from '@/components/catalogue/VariantSets';
import {DividerLine} from '@/components/DividerLine';
import {Html} from '@/components/Html';
import {SkeletonBox} from '@/components/skeletons/SkeletonBox';
import {SkeletonPulse} from '@/components/skeletons/SkeletonPulse';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {gutter, sliderWidth} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';
import {Stars} from '../Stars';
import type {Customisation} from './useCustomisation';

// The parts that the customisation sheet and the service modal share.

const PICTURE_HEIGHT = sliderWidth * 0.45;

type BodyProps = {
  details: Product | undefined;
  /** Shows the pictures uncropped. */
  showsWholePictures?: boolean;
  note?: ReactNode;
  children: ReactNode;
};

/** The product's pictures, rating and description above `children`, or a skeleton until it has loaded. */
export function SheetBody({details, showsWholePictures, note, children}: BodyProps) {
  const styles = useStyles();
  if (!details) {
    return (
      <SkeletonPulse style={[styles.scroll, styles.content, styles.skeleton]}>
        <SkeletonBox height={PICTURE_HEIGHT} radius={radius.lg} />
        {(['40%', '90%', '55%', '100%', '100%', '100%'] as const).map((width, index) => (
          <SkeletonBox key={index} width={width} height={18} />
        ))}
      </SkeletonPulse>
    );
  }
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      {details.product_media?.length ? (
        <MediaBannerCarousel
          bannerData={details.product_media}
          resizeMode={showsWholePictures ? 'contain' : 'cover'}
          cardViewStyle={styles.pictures}
        />
      ) : null}
      <View style={styles.summary}>
        {note}
        <Stars rating={Number(details.averageRating)} />
        <HtmlSnippet plainHtml={details.translation?.[0]?.body_html} />
      </View>
      <DividerLine lineStyle={styles.divider} />
      {children}
    </ScrollView>
  );
}

/** The first lines of a product's description. */
function HtmlSnippet({plainHtml}: {plainHtml: string | null | undefined}) {
  const styles = useStyles();
  return <Html html={plainHtml} numberOfLines={2} style={styles.description} />;
}

export const Variants = ({choice}: {choice: Customisation}) => (
  <VariantSets
    sets={choice.variantSets}
    choice={choice.variants}
    onToggle={choice.toggleVariant}
    canSelectOnlyOption
  />
);

/** The bar under the scrolling body. If no variant has the selected options, a message replaces `children`. */
export function SheetFooter({choice, children}: {choice: Customisation; children: ReactNode}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  if (!choice.details) return null;
  return (
    <View style={[styles.footer, {paddingBottom: bottom + 12}]}>
      {choice.lookupStatus === 'unavailable' ? (
        <Text role="alert" style={styles.unavailable}>
          {Strings.NOVARIANTPRODUCTAVAILABLE}
        </Text>
      ) : (
        children
      )}
    </View>
  );
}

type ButtonProps = {choice: Customisation; label: string; onPress: () => void};

/** Disabled until the selected variant is known. After a failed lookup it retries the lookup. */
export function SheetButton({choice, label, onPress}: ButtonProps) {
  const styles = useStyles();
  const hasFailed = choice.lookupStatus === 'failed';
  return (
    <GradientButton
      btnText={hasFailed ? Strings.TRY_AGAIN : label}
      onPress={hasFailed ? choice.refresh : onPress}
      disabled={choice.isAdding || !(choice.canAdd || hasFailed)}
      indicator={choice.isAdding || choice.lookupStatus === 'pending'}
      containerStyle={styles.button}
      textStyle={styles.label}
    />
  );
}

const useStyles = makeStyles(t => ({
  scroll: {flex: 1},
  content: {paddingHorizontal: gutter, paddingBottom: 12},
  skeleton: {gap: 16, overflow: 'hidden'},
  pictures: {height: PICTURE_HEIGHT, marginBottom: 12, borderRadius: t.radius.lg, overflow: 'hidden'},
  summary: {gap: 4},
  description: t.type('regular', 12, t.textSecondary),
  divider: {marginVertical: 12},
  footer: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: gutter,
    borderTopWidth: 1,
    borderTopColor: t.border,
  },
  unavailable: {...t.type('medium', 13, t.danger), flex: 1, paddingVertical: 14, textAlign: 'center'},
  button: {flex: 1},
  label: {textTransform: 'capitalize'},
}));
