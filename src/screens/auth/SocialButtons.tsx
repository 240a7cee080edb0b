import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import type {SocialSignInModel} from './useSocialSignIn';

type Props = {social: SocialSignInModel; heading: ReactNode};

export function SocialButtons({social: {isEnabled, providers, signIn}, heading}: Props) {
  const {dark} = useTheme();
  const styles = useStyles();
  if (!isEnabled) return null;
  return (
    <View style={styles.container}>
      {heading}
      {providers.map(provider => (
        <IconTextButton
          key={provider.name}
          icon={ImageMap[(dark && provider.darkIcon) || provider.icon]}
          btnText={Strings[provider.label]}
          onPress={() => signIn(provider)}
          containerStyle={styles.button}
          textStyle={styles.label}
        />
      ))}
    </View>
  );
}

/** A heading for the buttons: a text between two short lines. */
export function SocialDivider({title}: {title: string}) {
  const styles = useStyles();
  return (
    <View style={styles.divider}>
      <View style={styles.dividerLine} />
      <Text style={styles.title}>{title}</Text>
      <View style={styles.dividerLine} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  container: {marginTop: moderateScaleVertical(32), gap: moderateScaleVertical(14)},
  divider: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, marginBottom: 4},
  dividerLine: {width: 32, height: 1, backgroundColor: t.border},
  title: t.type('regular', 12, t.textMuted),
  button: {borderWidth: 1, borderColor: t.border, backgroundColor: t.surface},
  label: {fontFamily: t.fonts.medium, textTransform: 'none', color: t.text},
}));
