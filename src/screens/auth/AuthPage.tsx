import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {KeyboardScroll} from '@/platform/keyboard';
import {LoaderAnimations} from '@/theme/animations';
import {useCommonStyles} from '@/theme/common';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

export type AuthPageProps = {
  title?: string;
  subtitle?: string;
  /** Limits the lines of a subtitle that the tenant supplies, which can be of any length. */
  subtitleLines?: number;
  busy: boolean;
  /** Replaces the default header, which has only a back button. Null shows no header. */
  header?: ReactNode;
  children: ReactNode;
  /** Sits at the bottom of the screen, or below the form if the form is taller. */
  footer?: ReactNode;
};

const defaultHeader = <HeaderBar />;

/** The layout shared by the auth screens: title, subtitle, form and footer. */
export function AuthPage({
  title,
  subtitle,
  subtitleLines,
  busy,
  header = defaultHeader,
  children,
  footer,
}: AuthPageProps) {
  const styles = useStyles();
  return (
    <ScreenWrapper isLoadingB={busy} source={LoaderAnimations.loaderOne}>
      {header}
      <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {title ? (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {subtitle ? (
          <Text numberOfLines={subtitleLines} style={[styles.subtitle, !title && styles.first]}>
            {subtitle}
          </Text>
        ) : null}
        <View style={styles.form}>{children}</View>
        {footer ? <View style={styles.footer}>{footer}</View> : null}
      </KeyboardScroll>
    </ScreenWrapper>
  );
}

/** The second design's layout, which has the title in the header. */
export function TitleBarAuthPage({title, ...page}: Omit<AuthPageProps, 'header'>) {
  const {headerTopLine} = useCommonStyles();
  const header = (
    <>
      <BackTitleHeaderBar centerTitle={title} />
      <View style={headerTopLine} />
    </>
  );
  return <AuthPage {...page} header={header} />;
}

const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, paddingHorizontal: moderateScale(24), paddingBottom: moderateScaleVertical(20)},
  title: {...t.type('bold', 20), marginTop: moderateScaleVertical(32), textAlign: 'center'},
  subtitle: {
    ...t.type('regular', 12, t.textSecondary),
    marginTop: moderateScaleVertical(10),
    marginHorizontal: moderateScale(20),
    lineHeight: textScale(18),
    textAlign: 'center',
  },
  first: {marginTop: moderateScaleVertical(28)},
  form: {marginTop: moderateScaleVertical(36)},
  footer: {marginTop: 'auto', paddingTop: moderateScaleVertical(24)},
}));
