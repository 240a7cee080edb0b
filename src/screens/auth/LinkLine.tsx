import {Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {hitSlopProp} from '@/theme/common';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {text: string; link: string; onPress: () => void};

/** A question, and the link that answers it. */
export function LinkLine({text, link, onPress}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={styles.text}>{text.trim()}</Text>
      <Tap onPress={onPress} hitSlop={hitSlopProp}>
        <Text style={styles.link}>{link}</Text>
      </Tap>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 5,
  },
  text: {fontFamily: t.fonts.regular, fontSize: textScale(12), color: t.textSoft},
  link: {fontFamily: t.fonts.bold, fontSize: textScale(12), color: t.accent},
}));
