import {Image, Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {UserRecord} from '@/domain/account/user';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {user: UserRecord | undefined; onChangeAvatar: () => void};

const AVATAR_SIZE = 90;

export function ProfileHeader({user, onChangeAvatar}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <Tap onPress={onChangeAvatar} accessibilityLabel={Strings.CHANGE_IMAGE} style={styles.ring}>
        <Picture
          source={user?.source}
          width={AVATAR_SIZE}
          height={AVATAR_SIZE}
          priority="high"
          style={styles.avatar}
        />
        <View style={styles.badge}>
          <Image source={ImageMap.ic_cameraColored} style={styles.camera} resizeMode="contain" />
        </View>
      </Tap>
      <Text numberOfLines={1} style={styles.name}>
        {user?.name}
      </Text>
      <Text numberOfLines={1} style={styles.email}>
        {user?.email}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  header: {
    alignItems: 'center',
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScaleVertical(20),
    paddingBottom: moderateScaleVertical(14),
    borderBottomStartRadius: t.radius.xxl,
    borderBottomEndRadius: t.radius.xxl,
    backgroundColor: t.surfaceVariant,
  },
  ring: {
    width: AVATAR_SIZE + 10,
    height: AVATAR_SIZE + 10,
    borderRadius: t.radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.surface,
  },
  avatar: {borderRadius: t.radius.full, backgroundColor: t.border},
  badge: {
    position: 'absolute',
    bottom: 2,
    end: -6,
    width: 30,
    height: 30,
    borderRadius: t.radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.primary,
  },
  camera: {width: 16, height: 16, tintColor: t.onPrimary},
  name: {...t.type('medium', 14), marginTop: moderateScaleVertical(10), textAlign: 'center'},
  email: {...t.type('regular', 12, t.textSecondary), marginTop: 4, textAlign: 'center'},
}));
