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
  picture: ImageRef | string | null | undefined;
  name: string | undefined;
  /** Who it is to the order. */
  caption: string;
  phone: string | null | undefined;
};

const ACROSS = moderateScale(44);

/** Somebody who has to do with an order, and how to reach them. */
export function ContactCard({picture, name, caption, phone}: Props) {
  const card = useCardStyles();
  const styles = useStyles();
  const button = (icon: typeof ImageMap.msg, label: string, scheme: string) => (
    <Tap
      accessibilityLabel={`${label}: ${name}`}
      onPress={() => void links.open(`${scheme}:${phone}`)}
      style={styles.button}
    >
      <Image source={icon} style={styles.icon} />
    </Tap>
  );
  return (
    <View style={card.row}>
      <Picture of={picture} width={ACROSS} height={ACROSS} style={styles.picture} />
      <View style={card.grows}>
        <Text numberOfLines={2} style={card.title}>
          {name}
        </Text>
        <Text style={card.soft}>{caption}</Text>
      </View>
      {phone ? button(ImageMap.call2, Strings.CALL, 'tel') : null}
      {phone ? button(ImageMap.msg, Strings.MESSAGE, 'sms') : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  picture: {borderRadius: ACROSS / 2},
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: t.tint,
  },
  icon: {width: 20, height: 20, tintColor: t.accent},
}));
