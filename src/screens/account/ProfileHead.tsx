/*
 * Shows a round profile picture in a ring with a camera badge, and the name and e-mail address
 * below it. A press anywhere on the ring, badge included, calls onChangePicture. Without a user
 * the layout stays in place, with empty texts and no source for the picture.
 */
import {Image, Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {UserRecord} from '@/domain/account/user';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * The user is undefined when nobody is signed in or the record is not there yet.
 */
type Props = {user: UserRecord | undefined; onChangePicture: () => void};

/**
 * The side of the picture, in unscaled units. The ring and the radii derive from it, so they
 * follow when it changes.
 */
const FACE = 90;

export function ProfileHead({user, onChangePicture}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.head}>
      <Tap onPress={onChangePicture} accessibilityLabel={Strings.CHANGE_IMAGE} style={styles.ring}>
        <Picture of={user?.source} width={FACE} height={FACE} priority="high" style={styles.face} />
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
 * The ring measures 90 + 10 = 100 with a radius of 90 / 2 + 5 = 50, and the picture has a radius
 * of 45, so both are circles with an even gap of 5. The badge is positioned against the ring and
 * hangs 6 over its end edge, which is the left one in right-to-left layouts.
 */
const useStyles = makeStyles(t => ({
  head: {
    alignItems: 'center',
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScaleVertical(20),
    paddingBottom: moderateScaleVertical(14),
    borderBottomStartRadius: 20,
    borderBottomEndRadius: 20,
    backgroundColor: t.sunken,
  },
  ring: {
    width: FACE + 10,
    height: FACE + 10,
    borderRadius: FACE / 2 + 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.surface,
  },
  face: {borderRadius: FACE / 2, backgroundColor: t.border},
  badge: {
    position: 'absolute',
    bottom: 2,
    end: -6,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: t.primary,
  },
  camera: {width: 16, height: 16, tintColor: t.onPrimary},
  name: {...t.type('medium', 14), marginTop: moderateScaleVertical(10), textAlign: 'center'},
  email: {...t.type('regular', 12, t.textSoft), marginTop: 4, textAlign: 'center'},
}));
