/*
 * Shows a user as a picture or as a coloured tile with an initial, both cut to the same size and
 * corner shape. The radii are exported so that a frame around the avatar can follow its shape.
 */
import {Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import type {UserRecord} from '@/domain/account/user';
import {makeStyles} from '@/theme/styles';
import {radius} from '@/theme/tokens';

export const avatarRadius = {round: radius.full, square: radius.xl};

/**
 * Derived from the table, so a new shape needs just a new entry there.
 */
export type AvatarShape = keyof typeof avatarRadius;

type Props = {user: UserRecord | undefined; size: number; shape: AvatarShape};

/** The user's picture, or the first letter of their name if they have none. */
export function Avatar({user, size, shape}: Props) {
  const styles = useStyles();
  const frame = {width: size, height: size, borderRadius: avatarRadius[shape]};
  // An empty path counts as no picture, just like a missing user or source.
  if (user?.source?.image_path)
    return (
      <Picture
        source={user.source}
        prefix="proxy_url"
        width={size}
        height={size}
        priority="high"
        style={frame}
      />
    );
  // For "  mia" this gives "m", shown as "M". A missing or blank name gives an empty array, so
  // initial is undefined and the tile stays without a letter.
  const [initial] = Array.from(user?.name?.trim() ?? ''); // by code point, so that a surrogate pair stays whole
  // The letter grows with the tile, 37.8 for a size of 90, and ignores the system's font scale so
  // that it keeps fitting.
  return (
    <View aria-hidden style={[styles.tile, frame]}>
      <Text allowFontScaling={false} style={[styles.initial, {fontSize: size * 0.42}]}>
        {initial?.toUpperCase()}
      </Text>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  tile: {alignItems: 'center', justifyContent: 'center', backgroundColor: t.primary},
  initial: {fontFamily: t.fonts.bold, color: t.onPrimary},
}));
