/*
 * Shows a tinted animation in a box, with an optional title, inside an `Overlay` that is given no
 * close handlers, so a tap on the backdrop does nothing either. The parent alone ends it, by
 * clearing `visible`. The theme supplies the default colours, and one colour serves both the
 * animation and the title.
 */
import type {AnimationObject} from 'lottie-react-native';
import type {ReactNode} from 'react';
import {Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {LoaderAnimations} from '@/theme/animations';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {Overlay} from '../overlays/Overlay';
import {Animation} from './Animation';

type Props = {
  visible?: boolean;
  overlayColor?: string;
  /**
   * Unlike React Native's `Modal`, 'fade' also grows the box slightly, because it is mapped to the
   * overlay's 'scale'.
   */
  animationType?: 'none' | 'slide' | 'fade';
  source?: AnimationObject;
  animationStyle?: StyleProp<ViewStyle>;
  speed?: number;
  /**
   * If left out, `Animation` applies its own default and loops.
   */
  loop?: boolean;
  /** Colour of the animation and the title. */
  loadercolor?: string;
  containerColor?: string;
  /**
   * Also names the progress bar for screen readers, which otherwise hear the general loading text.
   */
  loaderTitle?: string;
  /**
   * Rendered after the box, not in it, and only while `visible` is true.
   */
  children?: ReactNode;
};

/** A loading indicator that blocks the whole screen. The back button doesn't dismiss it. */
export function AnimatedLoaderModal({
  visible = false,
  overlayColor = 'rgba(0, 0, 0, 0.25)',
  animationType = 'none',
  source,
  animationStyle,
  speed,
  loop,
  loadercolor,
  containerColor,
  loaderTitle,
  children,
}: Props) {
  const {accent} = useTheme();
  const styles = useStyles();
  // Passed on as the tint even without `loadercolor`, so a custom `source` has its first layer
  // recoloured with the accent. A source with its own colours is affected too.
  const colour = loadercolor ?? accent;
  // `Overlay` has no 'fade'. Its 'scale' animates the opacity together with a scale from 0.94 to
  // 1.
  const animation = animationType === 'fade' ? 'scale' : animationType;
  return (
    <Overlay label={Strings.LOADING} visible={visible} animation={animation} backdropColor={overlayColor}>
      {visible ? (
        <>
          <View
            style={[styles.box, containerColor ? {backgroundColor: containerColor} : undefined]}
            role="progressbar"
            aria-label={loaderTitle ?? Strings.LOADING}
          >
            <Animation
              source={source ?? LoaderAnimations.defaultLoader}
              tint={colour}
              speed={speed}
              loop={loop}
              style={[styles.animation, animationStyle]}
            />
            {loaderTitle ? <Text style={[styles.title, {color: colour}]}>{loaderTitle}</Text> : null}
          </View>
          {children}
        </>
      ) : null}
    </Overlay>
  );
}

/**
 * Before scaling, the animation's 76 plus the padding of 12 on both sides is 100, the box's
 * minimum. A title makes the box taller, by its own height and the gap of 8.
 */
const useStyles = makeStyles(t => ({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: moderateScale(100),
    minHeight: moderateScaleVertical(100),
    padding: 12,
    gap: 8,
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
  },
  animation: {width: moderateScale(76), height: moderateScaleVertical(76)},
  title: {...t.type('medium', 11), textAlign: 'center'},
}));
