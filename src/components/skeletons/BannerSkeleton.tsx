/*
 * Draws a banner placeholder and, depending on two independent flags, a row of dots and two text
 * rows below it. With both flags set, the dots come first. Everything sits in one `SkeletonPulse`,
 * whose side margins match the default banner width.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {RectSkeleton} from './RectSkeleton';
import {RowPairSkeleton} from './RowPairSkeleton';
import {SkeletonPulse} from './SkeletonPulse';

type Props = {
  homeLoaderWidth?: number;
  /**
   * Ignored when `isVendorLoader` is set, which fixes the height.
   */
  homeLoaderHeight?: number;
  /** Three dots under the banner. */
  isBannerDots?: boolean;
  /** A taller banner with two text rows below it, matching a vendor card. */
  isVendorLoader?: boolean;
  vendorTxtStyles?: StyleProp<ViewStyle>;
  viewStyles?: StyleProp<ViewStyle>;
};

/**
 * Leaves 15 on each side, the same as the container's margin. It is worked out once, when the
 * module loads, so it does not follow a later change of the window's width.
 */
const BANNER_WIDTH = width - moderateScale(30);
const DOT_SIZE = moderateScale(10);

export function BannerSkeleton(props: Props) {
  const {homeLoaderWidth = BANNER_WIDTH, homeLoaderHeight = moderateScaleVertical(130)} = props;
  // The vendor height of 160 wins even over an explicit `homeLoaderHeight`. Without the flag, the
  // height is the given one or 130, scaled.
  const height = props.isVendorLoader ? moderateScaleVertical(160) : homeLoaderHeight;
  return (
    <SkeletonPulse style={[styles.container, props.viewStyles]}>
      <RectSkeleton width={homeLoaderWidth} height={height} />
      {props.isBannerDots ? (
        <View style={styles.dots}>
          {[1, 2, 3].map(dot => (
            <RectSkeleton key={dot} width={DOT_SIZE} height={DOT_SIZE} />
          ))}
        </View>
      ) : null}
      {props.isVendorLoader ? (
        <View style={props.vendorTxtStyles}>
          <TextRow />
          <TextRow />
        </View>
      ) : null}
    </SkeletonPulse>
  );
}

/**
 * A long bar of 250 and a short one of 50, both scaled, at the two ends of a line.
 */
const TextRow = () => (
  <RowPairSkeleton
    widthLeft={moderateScale(250)}
    heightLeft={moderateScaleVertical(15)}
    widthRight={moderateScale(50)}
    heightRight={moderateScaleVertical(15)}
    viewStyles={styles.textRow}
  />
);

const styles = StyleSheet.create({
  container: {marginHorizontal: moderateScale(15)},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: moderateScale(4), marginTop: moderateScale(10)},
  textRow: {marginHorizontal: 0, marginTop: moderateScaleVertical(5)},
});
