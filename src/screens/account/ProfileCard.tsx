/*
 * Shows the user's avatar, name and e-mail address as one pressable card, for the account screens
 * to place above their rows. The user comes from the store, and the press reuses the handler of
 * the profile row, so card and row lead to the same place.
 */
import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, moderateScaleVertical, TITLE_LINES} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Avatar, type AvatarShape} from './Avatar';
import {accountRows} from './accountRows';

type Props = {avatarShape: AvatarShape; style?: StyleProp<ViewStyle>};

/** The signed-in user at the top of an account menu. It opens the profile. */
export function ProfileCard({avatarShape, style}: Props) {
  const styles = useStyles();
  const user = useAppSelector(selectUser);
  // A user record can exist without a token, so the token decides and not the record. The return
  // stands after the hooks, which must run in the same order on each render.
  if (!user?.auth_token) return null;
  // Missing parts are dropped before joining, so a user without a name is read as the title and
  // the address, with no stray comma. The caller's style comes last and can override the card's
  // colour and margins.
  return (
    <Tap
      onPress={accountRows.profile.onPress}
      accessibilityLabel={[Strings.MY_PROFILE, user.name, user.email].filter(Boolean).join(', ')}
      style={[styles.card, style]}
    >
      <Avatar user={user} size={moderateScale(60)} shape={avatarShape} />
      <View style={styles.details}>
        <Text numberOfLines={TITLE_LINES} style={styles.name}>
          {user.name}
        </Text>
        <Text numberOfLines={TITLE_LINES} style={styles.email}>
          {user.email}
        </Text>
      </View>
      <Image source={ImageMap.goRight} style={[styles.arrow, mirrored]} resizeMode="contain" />
    </Tap>
  );
}

/**
 * The details take the free width between avatar and arrow, so long names wrap or are cut instead
 * of pushing the arrow out.
 */
const useStyles = makeStyles(t => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    marginHorizontal: gutter,
    marginTop: moderateScaleVertical(12),
    padding: moderateScale(14),
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
  },
  details: {flex: 1, gap: 4},
  name: t.type('bold', 15),
  email: t.type('regular', 12, t.textSecondary),
  arrow: {width: 14, height: 14, tintColor: t.textMuted},
}));
