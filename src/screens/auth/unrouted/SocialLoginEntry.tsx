import {Image, Text} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {textStart} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {AuthPage} from '../AuthPage';
import {LoginPrompt} from '../PromptWithLink';
import {SocialButtons, SocialDivider} from '../SocialButtons';
import {useSocialSignIn} from '../useSocialSignIn';

/** A landing screen with a picture and the tenant's tag line, and without guest entry. */
export function SocialLoginEntry() {
  const {home_tag_line} = useAppSelector(selectPreferences);
  const social = useSocialSignIn({defaultNameFor: 'all'});
  const styles = useStyles();
  return (
    <AuthPage header={null} busy={social.busy} footer={<LoginPrompt />}>
      <Image source={ImageMap.pardeckOnBoard} resizeMode="contain" style={styles.picture} />
      {home_tag_line ? <Text style={styles.tagLine}>{home_tag_line}</Text> : null}
      <GradientButton
        btnText={Strings.CREATE_NEW_ACCOUNT}
        textStyle={styles.label}
        onPress={() => openRoute('signUp')}
      />
      <SocialButtons social={social} heading={<SocialDivider title={Strings.OR_CONTINUE_WITH} />} />
    </AuthPage>
  );
}

const useStyles = makeStyles(t => ({
  picture: {alignSelf: 'flex-end', width: moderateScale(200), height: moderateScale(180), marginBottom: 12},
  tagLine: {
    ...t.type('bold', 22),
    width: '70%',
    marginBottom: moderateScaleVertical(24),
    textAlign: textStart,
  },
  label: {textTransform: 'none'},
}));
