/*
 * Draws a dashed box with a picture or a camera icon, and opens the image picker on a press. The
 * box keeps no state: a picked image goes to `onPick`, and shows only once the parent passes its
 * `uri` back.
 */
import {Image} from 'react-native';
import {Tap} from '@/components/Tap';
import {pickImage} from '@/models/pictures/cameraHandler';
import type {PickedImage} from '@/platform/imagePicker/types';
import {fill} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {label: string; uri: string | undefined; onPick: (image: PickedImage) => void};

/** Shows the picked picture, or a camera icon. A press picks another. */
export function PictureBox({label, uri, onPick}: Props) {
  const styles = useStyles();
  async function pick() {
    // A pick that returns no image leaves the current picture as it is.
    const image = await pickImage({round: true});
    if (image) onPick(image);
  }
  return (
    <Tap onPress={pick} accessibilityLabel={label} style={styles.box}>
      {uri ? (
        <Image source={{uri}} style={fill} />
      ) : (
        <Image source={ImageMap.icCamIcon} style={styles.icon} />
      )}
    </Tap>
  );
}

/**
 * The box takes a sixth of `height`, so 800 gives about 133. Hidden overflow clips the picture to
 * the rounded corners.
 */
const useStyles = makeStyles(t => ({
  box: {
    height: height / 6,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: t.radius.lg,
    borderColor: t.accent,
  },
  icon: {width: 28, height: 28, tintColor: t.accent, resizeMode: 'contain'},
}));
