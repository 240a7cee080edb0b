/*
 * Shows an add tile and then the photos as equal squares that wrap onto new rows. The parent owns
 * the photos and their upload status; presses are only reported through the callbacks. Each tile
 * stacks the picture, a dark veil for a running or failed upload, and the remove button on top.
 */
import {ActivityIndicator, Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {ImageMap, type BundledImage} from '@/theme/images';
import {width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Picture} from './Picture';

/**
 * A photo without a status is drawn like an uploaded one, with no veil.
 */
type StripPhoto = {uri: string | undefined; status?: 'uploading' | 'uploaded' | 'failed'};

/**
 * Generic, so the callbacks hand back the parent's own photo object, with whatever fields it has
 * beyond uri and status.
 */
type Props<Photo> = {
  photos: readonly Photo[];
  onAdd: () => void;
  onRemove: (photo: Photo) => void;
  /** Called when a photo whose upload failed is pressed. */
  onRetry?: (photo: Photo) => void;
  /**
   * The side of each square in points. It applies to the add tile and the photos alike.
   */
  size?: number;
  addLabel?: string;
  addIcon?: BundledImage;
  removeIcon?: BundledImage;
};

/**
 * A fifth of the width, rounded down to whole points: 393 / 5 = 78.6 gives 78. It is computed once
 * when the module loads, so it doesn't follow a later change of width.
 */
const DEFAULT_SIZE = Math.floor(width / 5);

/** A tile that adds a photo, followed by the photos, each with a remove button. */
export function PhotoStrip<Photo extends StripPhoto>({
  photos,
  onAdd,
  onRemove,
  onRetry,
  size = DEFAULT_SIZE,
  addLabel = Strings.UPLOAD_IMAGE,
  addIcon = ImageMap.icCamIcon,
  removeIcon = ImageMap.icRemoveIcon,
}: Props<Photo>) {
  // The key joins the index and the uri, so the same picture added twice still gets two distinct
  // keys. Removing a photo shifts the indexes after it, and those tiles mount anew. The remove
  // button comes last in each tile, which keeps it above the veil and usable during an upload or
  // after a failure.
  const styles = useStyles();
  return (
    <View style={styles.strip}>
      <Tap onPress={onAdd} accessibilityLabel={addLabel} style={[styles.add, {width: size, height: size}]}>
        <Image source={addIcon} style={styles.camera} />
      </Tap>
      {photos.map((photo, i) => (
        <View key={`${i} ${photo.uri}`}>
          <Picture source={photo.uri} width={size} height={size} style={styles.photo} />
          {photo.status === 'uploading' ? (
            <ActivityIndicator aria-label={Strings.LOADING} color="#FFFFFF" style={styles.veil} />
          ) : photo.status === 'failed' ? (
            <Tap onPress={() => onRetry?.(photo)} style={[styles.veil, styles.failed]}>
              <Text style={styles.retry}>{Strings.TRY_AGAIN}</Text>
            </Tap>
          ) : null}
          <Tap
            onPress={() => onRemove(photo)}
            accessibilityLabel={`${Strings.REMOVE}: ${Strings.PICTURE} ${i + 1}`}
            hitSlop={8}
            style={styles.remove}
          >
            <Image source={removeIcon} style={styles.removeIcon} />
          </Tap>
        </View>
      ))}
    </View>
  );
}

/**
 * The remove button sticks out 8 points past the tile's corner, which fits within the strip's gap
 * of 14.
 */
const useStyles = makeStyles(t => ({
  strip: {flexDirection: 'row', flexWrap: 'wrap', gap: 14},
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: t.radius.sm,
    borderColor: t.accent,
  },
  camera: {width: 26, height: 26, tintColor: t.accent, resizeMode: 'contain'},
  photo: {borderRadius: t.radius.sm},
  veil: {...fill, justifyContent: 'center', borderRadius: t.radius.sm, backgroundColor: 'rgba(0, 0, 0, 0.6)'},
  failed: {borderWidth: 2, borderColor: t.danger},
  retry: {...t.type('bold', 10, '#FFFFFF'), textAlign: 'center'},
  remove: {position: 'absolute', top: -8, end: -8},
  removeIcon: {width: 24, height: 24},
}));
