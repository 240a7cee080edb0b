import {useEffect, useState} from 'react';
import {Text, View} from 'react-native';
import {Overlay} from '@/components/overlays/Overlay';
import {Strings} from '@/languages/strings';
import {updates} from '@/platform/updates';
import {alignedFigures} from '@/theme/fonts';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {debugLine} from '@/utils/debug';
import {showConfirm} from '@/utils/feedback/dialogs';

/** Looks for a new version once a start. The user decides, then watches it arrive. */
export function UpdateProgressModal() {
  const [share, setShare] = useState<number>();
  const styles = useStyles();
  useEffect(() => {
    update(setShare)
      .catch(() => debugLine('no update'))
      .then(() => setShare(undefined));
  }, []);
  const percent = `${Math.round((share ?? 0) * 100)}%` as const;
  return (
    <Overlay visible={share !== undefined}>
      <View style={styles.card}>
        <Text style={styles.title}>{Strings.UPDATING}</Text>
        <Text style={styles.percent}>{percent}</Text>
        <View style={styles.track}>
          <View style={[styles.bar, {width: percent}]} />
        </View>
      </View>
    </Overlay>
  );
}

async function update(report: (share: number) => void) {
  if (!(await updates.isNewer())) return;
  const buttons = {no: Strings.LATER, yes: Strings.UPDATE_NOW};
  if (!(await showConfirm(Strings.UPDATE_READY, Strings.UPDATE_QUESTION, buttons))) return;
  report(0);
  await updates.download(report);
  await updates.install();
}

const useStyles = makeStyles(t => ({
  card: {
    marginHorizontal: moderateScale(32),
    padding: moderateScale(20),
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
  },
  title: {...t.type('medium', 14), textAlign: 'center'},
  percent: {
    ...t.type('medium', 12, t.accent),
    marginTop: moderateScaleVertical(12),
    marginBottom: moderateScaleVertical(6),
    ...alignedFigures,
    alignSelf: 'flex-end',
  },
  track: {height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: t.sunken},
  bar: {height: 6, borderRadius: 3, backgroundColor: t.primary},
}));
