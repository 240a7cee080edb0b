import {useEffect, useState} from 'react';
import {Text, View} from 'react-native';
import {Overlay} from '@/components/overlays/Overlay';
import {Strings} from '@/languages/strings';
import {updates} from '@/platform/updates';
import {alignedFigures} from '@/theme/fonts';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {debugLine} from '@/utils/debug';
import {ask} from '@/utils/dialogs';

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
  if (!(await ask(Strings.UPDATE_READY, Strings.UPDATE_QUESTION, buttons))) return;
  report(0);
  await updates.download(report);
  await updates.install();
}

const useStyles = makeStyles(t => ({
  card: {
    marginHorizontal: moderateScale(32),
    padding: moderateScale(20),
    borderRadius: moderateScale(14),
    backgroundColor: t.surface,
  },
  title: {fontFamily: t.fonts.medium, fontSize: textScale(14), textAlign: 'center', color: t.text},
  percent: {
    marginTop: moderateScaleVertical(12),
    marginBottom: moderateScaleVertical(6),
    fontFamily: t.fonts.medium,
    fontSize: textScale(12),
    ...alignedFigures,
    alignSelf: 'flex-end',
    color: t.accent,
  },
  track: {height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: t.sunken},
  bar: {height: 6, borderRadius: 3, backgroundColor: t.primary},
}));
