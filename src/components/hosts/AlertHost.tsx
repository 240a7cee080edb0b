import {useEffect, useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {Strings} from '@/languages/strings';
import {height, moderateScale, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {alerts, type Alert, type AlertButton} from '@/utils/feedback/dialogs';
import {tapGuard} from '@/utils/tapGuard';
import {Overlay} from '../overlays/Overlay';
import {Tap} from '../Tap';

/** Questions wait for each other: each must be answered. */
export function AlertHost() {
  const [waiting, setWaiting] = useState<readonly Alert[]>([]);
  useEffect(() => alerts.listen(alert => setWaiting(all => [...all, alert])), []);
  const [alert] = waiting;

  const answer = (button?: AlertButton) => {
    tapGuard.begin(); // the next question may stand right where this one was
    setWaiting(all => all.slice(1));
    button?.onPress?.();
  };
  const cancel = alert?.buttons.find(button => button.style === 'cancel');
  const dismiss = () => {
    if (alert?.dismissable) answer(cancel);
  };
  // Back says no wherever no can be said; a tap beside the question may be a slip.
  const goBack = () => (cancel ? answer(cancel) : dismiss());

  return (
    <Overlay visible={alert !== undefined} onBack={goBack} onBackdropPress={dismiss}>
      {alert ? <Question alert={alert} answer={answer} /> : null}
    </Overlay>
  );
}

function Question({alert, answer}: {alert: Alert; answer: (button: AlertButton) => void}) {
  const styles = useStyles();
  const buttons = alert.buttons.length ? alert.buttons : [{text: Strings.OK}];
  // Long answers, or many, stand below each other.
  const stacked = buttons.length > 2 || buttons.some(({text}) => text.length > 14);
  return (
    <View style={styles.card} role="alert">
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.texts}>
        {alert.title ? <Text style={styles.title}>{alert.title}</Text> : null}
        {alert.message ? <Text style={styles.message}>{alert.message}</Text> : null}
      </ScrollView>
      <View style={stacked ? undefined : styles.row}>
        {buttons.map((button, i) => (
          <Tap
            key={i}
            onPress={() => answer(button)}
            style={[styles.button, stacked ? styles.below : styles.beside]}
          >
            <Text style={[styles.answer, button.style && styles[button.style]]}>{button.text}</Text>
          </Tap>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  card: {
    alignSelf: 'center',
    width: '84%',
    maxWidth: 360,
    maxHeight: height * 0.8,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: t.surface,
  },
  scroll: {flexGrow: 0, flexShrink: 1},
  texts: {paddingHorizontal: moderateScale(22), paddingVertical: moderateScale(24), gap: 8},
  title: {...t.type('bold', 15), textAlign: 'center'},
  message: {...t.type('regular', 13, t.textSoft), lineHeight: textScale(19), textAlign: 'center'},
  row: {flexDirection: 'row', borderTopWidth: 1, borderColor: t.border},
  button: {
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 10,
    justifyContent: 'center',
  },
  beside: {flex: 1},
  below: {borderTopWidth: 1, borderColor: t.border},
  answer: {...t.type('bold', 13, t.accent), textAlign: 'center'},
  cancel: {fontFamily: t.fonts.medium, color: t.textSoft},
  destructive: {color: t.danger},
}));
