/*
 * Shows the avatar in a ring with a camera badge, and the name and e-mail address below it. The
 * shape is passed on to Avatar and also sets the corners of the ring, so the two match. A press on
 * the ring or the badge calls onChangeAvatar; the picking and saving happen in the caller.
 */
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {UserRecord} from '@/domain/account/user';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Avatar, avatarRadius, type AvatarShape} from './Avatar';

type Props = {user: UserRecord | undefined; avatarShape: AvatarShape; onChangeAvatar: () => void};

/**
 * Not scaled to the screen, in step with the fixed size of the badge and its icon.
 */
const AVATAR_SIZE = 90;
/**
 * Used both as padding and as the extra radius; the two must stay equal for the ring to be even at
 * the corners.
 */
const RING_WIDTH = 5;

export function ProfileHeader({user, avatarShape, onChangeAvatar}: Props) {
  const styles = useStyles();
  // The outer corner is the avatar's radius plus the ring's width, which keeps both curves
  // concentric. With the avatar's own radius the ring would look thicker at the corners.
  return (
    <View style={styles.header}>
      <Tap
        onPress={onChangeAvatar}
        accessibilityLabel={Strings.CHANGE_IMAGE}
        style={[styles.ring, {borderRadius: avatarRadius[avatarShape] + RING_WIDTH}]}
      >
        <Avatar user={user} size={AVATAR_SIZE} shape={avatarShape} />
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

/**
 * The ring sets no size: its padding makes it 90 + 2 × 5 = 100 wide and high. The badge's border
 * has the ring's colour, so it looks cut out of the avatar.
 */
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
    padding: RING_WIDTH,
    backgroundColor: t.surface,
  },
  badge: {
    position: 'absolute',
    bottom: 2,
    end: -6,
    width: 30,
    height: 30,
    borderRadius: t.radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: t.surface,
    backgroundColor: t.primary,
  },
  camera: {width: 16, height: 16, tintColor: t.onPrimary},
  name: {...t.type('medium', 14), marginTop: moderateScaleVertical(10), textAlign: 'center'},
  email: {...t.type('regular', 12, t.textSecondary), marginTop: 4, textAlign: 'center'},
}));
