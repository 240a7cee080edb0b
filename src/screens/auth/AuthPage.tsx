import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {KeyboardScroll} from '@/platform/keyboard';
import {LoaderAnimations} from '@/theme/animations';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  title: string;
  text?: string;
  /** A text of the tenant's own may be of any length. */
  textLines?: number;
  busy: boolean;
  /** In place of the plain way back. */
  header?: ReactNode;
  children: ReactNode;
  /** Stands at the lower edge while there is room. */
  foot?: ReactNode;
};

/** The page of every form on the way in: a title, a sentence, the form, and what else one could do. */
export function AuthPage({title, text, textLines, busy, header = <HeaderBar />, children, foot}: Props) {
  const styles = useStyles();
  return (
    <ScreenWrapper isLoadingB={busy} source={LoaderAnimations.loaderOne}>
      {header}
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {text ? (
          <Text numberOfLines={textLines} style={styles.text}>
            {text}
          </Text>
        ) : null}
        <View style={styles.form}>{children}</View>
        {foot ? <View style={styles.foot}>{foot}</View> : null}
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, paddingHorizontal: moderateScale(24), paddingBottom: moderateScaleVertical(20)},
  title: {...t.type('bold', 20), marginTop: moderateScaleVertical(32), textAlign: 'center'},
  text: {
    ...t.type('regular', 12, t.textSoft),
    marginTop: moderateScaleVertical(10),
    marginHorizontal: moderateScale(20),
    lineHeight: textScale(18),
    textAlign: 'center',
  },
  form: {marginTop: moderateScaleVertical(36)},
  foot: {marginTop: 'auto', paddingTop: moderateScaleVertical(24)},
}));
