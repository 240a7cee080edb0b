import {useEffect, useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {Strings} from '@/languages/strings';
import {height, moderateScale, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {alerts, type Alert, type AlertButton} from '@/utils/feedback/dialogs';
import {tapGuard} from '@/utils/tapGuard';
import {Overlay} from '../overlays/Overlay';
import {Tap} from '../Tap';

/** Shows alerts one at a time. Later ones are queued, so none is lost. */
export function AlertHost() {
  const [queue, setQueue] = useState<readonly Alert[]>([]);
  useEffect(() => alerts.listen(alert => setQueue(all => [...all, alert])), []);
  const [alert] = queue;

  const closeWith = (button?: AlertButton) => {
    tapGuard.begin(); // the next alert may have a button in the same spot
    setQueue(all => all.filter(queued => queued !== alert)); // back may be pressed twice before the next render
    button?.onPress?.();
  };
  const cancel = alert?.buttons.find(button => button.style === 'cancel');
  const dismiss = () => {
    if (alert?.dismissable) closeWith(cancel);
  };
  // The back button cancels any alert that has a cancel button. A backdrop tap may be accidental, so it only
  // closes dismissable alerts.
  const handleBack = () => (cancel ? closeWith(cancel) : dismiss());

  return (
    <Overlay
      label={alert ? alert.title || alert.message : ''}
      visible={alert !== undefined}
      onBack={handleBack}
      onBackdropPress={dismiss}
    >
      {alert ? <AlertDialog alert={alert} onPressButton={closeWith} /> : null}
    </Overlay>
  );
}

function AlertDialog({alert, onPressButton}: {alert: Alert; onPressButton: (button: AlertButton) => void}) {
  const styles = useStyles();
  const buttons = alert.buttons.length ? alert.buttons : [{text: Strings.OK}];
  // Stack the buttons vertically if they don't fit in one row.
  const stacked = buttons.length > 2 || buttons.some(({text}) => text.length > 14);
  return (
    <View style={styles.card} role="alert">
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        {alert.title ? <Text style={styles.title}>{alert.title}</Text> : null}
        {alert.message ? <Text style={styles.message}>{alert.message}</Text> : null}
      </ScrollView>
      <View style={stacked ? undefined : styles.row}>
        {buttons.map((button, i) => (
          <Tap
            key={i}
            onPress={() => onPressButton(button)}
            style={[styles.button, stacked ? styles.stackedButton : styles.rowButton]}
          >
            <Text style={[styles.buttonText, button.style && styles[button.style]]}>{button.text}</Text>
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
    borderRadius: t.radius.xl,
    overflow: 'hidden',
    backgroundColor: t.surface,
  },
  scroll: {flexGrow: 0, flexShrink: 1},
  content: {paddingHorizontal: moderateScale(22), paddingVertical: moderateScale(24), gap: 8},
  title: {...t.type('bold', 15), textAlign: 'center'},
  message: {...t.type('regular', 13, t.textSecondary), lineHeight: textScale(19), textAlign: 'center'},
  row: {flexDirection: 'row', borderTopWidth: 1, borderColor: t.border},
  button: {
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 10,
    justifyContent: 'center',
  },
  rowButton: {flex: 1},
  stackedButton: {borderTopWidth: 1, borderColor: t.border},
  buttonText: {...t.type('bold', 13, t.accent), textAlign: 'center'},
  cancel: {fontFamily: t.fonts.medium, color: t.textSecondary},
  destructive: {color: t.danger},
}));
