import {Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {Picture} from '@/components/pictures/Picture';
import {sizedImageUrl} from '@/components/pictures/sizedImageUrl';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectPreferences, selectProfile} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {hitSlopProp} from '@/theme/common';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {LanguageChip} from '../LanguageChip';
import {LanguageSheet} from '../LanguageSheet';
import {useLanguagePicker} from '../useLanguagePicker';
import {WelcomeBannerCarousel} from './WelcomeBannerCarousel';

const termsPage = {id: 2, slug: 'terms-conditions', title: 'Terms of Conditions'};
const privacyPage = {id: 1, slug: 'privacy-policy', title: 'Privacy Policy'};

/** A landing screen built around the tenant's banners, without guest entry or social sign-in. */
export function OuterScreen4() {
  const logo = useAppSelector(state => selectProfile(state)?.logo);
  const banners = useAppSelector(state => state.initBoot.appData.banners);
  const {home_tag_line} = useAppSelector(selectPreferences);
  const languagePicker = useLanguagePicker();
  const styles = useStyles();

  const renderLink = (text: string, page: typeof termsPage) => (
    <Tap hitSlop={hitSlopProp} onPress={() => openRoute('weblinks', page)}>
      <Text style={styles.link}>{text}</Text>
    </Tap>
  );

  return (
    <ScreenWrapper>
      <View style={styles.top}>
        {logo ? (
          <Picture
            source={sizedImageUrl(logo, width / 4.2, width / 4.2)}
            width={width / 4.2}
            height={moderateScale(56)}
            contentFit="contain"
            style={styles.logo}
          />
        ) : null}
        <LanguageChip code={languagePicker.code} onPress={languagePicker.open} />
      </View>
      <View style={styles.banners}>
        <WelcomeBannerCarousel bannerData={banners ?? []} tagline={home_tag_line ?? ''} />
      </View>
      <View style={styles.actions}>
        <GradientButton btnText={Strings.LOGIN} borderRadius={30} onPress={() => openRoute('login')} />
        <IconTextButton
          btnText={Strings.IM_NEW_SIGNUP}
          containerStyle={styles.signUp}
          textStyle={styles.signUpLabel}
          onPress={() => openRoute('signUp')}
        />
        <View>
          <Text style={styles.terms}>{Strings.BY_LOGGING}</Text>
          <View style={styles.links}>
            {renderLink(Strings.TERMS_OF_SERVICE, termsPage)}
            <Text style={styles.terms}>{Strings.AND}</Text>
            {renderLink(Strings.PRICACY_POLICY, privacyPage)}
          </View>
        </View>
      </View>
      <LanguageSheet {...languagePicker} />
    </ScreenWrapper>
  );
}

const useStyles = makeStyles(t => ({
  top: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', padding: moderateScale(12)},
  logo: {marginEnd: 'auto', backgroundColor: 'transparent'},
  banners: {flex: 1, justifyContent: 'center'},
  actions: {padding: moderateScale(24), gap: moderateScaleVertical(14)},
  signUp: {borderWidth: 2, borderColor: t.accent, borderRadius: t.radius.full, backgroundColor: t.surface},
  signUpLabel: {color: t.accent},
  terms: {...t.type('regular', 11, t.textSecondary), textAlign: 'center'},
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 4,
    marginTop: 4,
  },
  link: t.type('bold', 11, t.accent),
}));
