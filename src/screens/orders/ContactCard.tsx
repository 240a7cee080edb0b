/*
 * Shows a person or shop of an order as a picture, name and role, with buttons that hand the phone
 * number to the device's call and message apps.
 */
import {Image, Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import type {ImageRef} from '@/domain/image';
import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  image: ImageRef | string | null | undefined;
  name: string | undefined;
  /** The contact's role, such as "Driver". */
  caption: string;
  /**
   * Without a number, or with an empty one, both buttons are left out.
   */
  phone: string | null | undefined;
};

/**
 * Width and height are equal, so the full corner radius makes the picture a circle.
 */
const AVATAR_SIZE = moderateScale(44);

/** The vendor or driver of an order, with call and SMS buttons. */
export function ContactCard({image, name, caption, phone}: Props) {
  const card = useCardStyles();
  const styles = useStyles();
  // Builds one button; `scheme` is put before the number, so 'tel' and 123 open `tel:123`. It
  // doesn't check `phone` itself, so call it only where a number is known to exist. The
  // accessibility label falls back to the caption when the name is missing, as in "Driver".
  const button = (icon: typeof ImageMap.msg, label: string, scheme: string) => (
    <Tap
      accessibilityLabel={`${label}: ${name ?? caption}`}
      onPress={() => void links.open(`${scheme}:${phone}`)}
      style={styles.button}
    >
      <Image source={icon} style={styles.icon} />
    </Tap>
  );
  return (
    <View style={card.row}>
      <Picture source={image} width={AVATAR_SIZE} height={AVATAR_SIZE} style={styles.image} />
      <View style={card.flex}>
        <Text numberOfLines={2} style={card.title}>
          {name}
        </Text>
        <Text style={card.caption}>{caption}</Text>
      </View>
      {phone ? button(ImageMap.call2, Strings.CALL, 'tel') : null}
      {phone ? button(ImageMap.msg, Strings.MESSAGE, 'sms') : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  image: {borderRadius: t.radius.full},
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.full,
    backgroundColor: t.tint,
  },
  icon: {width: 20, height: 20, tintColor: t.accent},
}));
