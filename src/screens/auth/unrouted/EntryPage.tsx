import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {KeyboardScroll} from '@/platform/keyboard';
import {LoaderAnimations} from '@/theme/animations';
import {rightToLeft, textStart} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  title: string;
  /** Follows the title in its row. */
  titleControl?: ReactNode;
  hint: string;
  busy?: boolean;
  onNext: () => void;
  children: ReactNode;
  footer?: ReactNode;
};

/** A form under a start-aligned title, submitted by a round arrow button. */
export function EntryPage({title, titleControl, hint, busy, onNext, children, footer}: Props) {
  const styles = useStyles();
  return (
    <ScreenWrapper isLoadingB={busy} source={LoaderAnimations.loaderOne}>
      <HeaderBar leftIcon={ImageMap.backArrow} />
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.titleRow}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {titleControl}
        </View>
        <Text style={styles.hint}>{hint}</Text>
        {children}
        <Tap accessibilityLabel={Strings.CONTINUE} onPress={onNext} style={styles.next}>
          <Image source={ImageMap.backArrow} style={styles.arrow} />
        </Tap>
        {footer}
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

/** Marks a field's label as required. */
export const required = (label: string) => `${label.trim()} *`;

const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, padding: moderateScale(24), paddingTop: moderateScaleVertical(16)},
  // Above the form, which a menu in this row overlaps.
  titleRow: {zIndex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6},
  title: {...t.type('bold', 20), textAlign: textStart},
  hint: {
    ...t.type('regular', 12, t.textSecondary),
    marginTop: moderateScaleVertical(8),
    marginBottom: moderateScaleVertical(32),
    textAlign: textStart,
  },
  next: {
    width: 54,
    height: 54,
    marginTop: 'auto',
    marginBottom: moderateScaleVertical(16),
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.full,
    backgroundColor: t.primary,
  },
  arrow: {tintColor: t.onPrimary, transform: [{scaleX: rightToLeft ? 1 : -1}]},
}));
