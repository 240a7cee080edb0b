import {useEffect, useState} from 'react';
import {Text, View} from 'react-native';
import {Overlay} from '@/components/overlays/Overlay';
import {Strings} from '@/languages/strings';
import {updates} from '@/platform/updates';
import {savePrinterForRestart} from '@/printing/printerHandover';
import {tabularNums} from '@/theme/fonts';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {debugLog} from '@/utils/debug';
import {showConfirm} from '@/utils/feedback/dialogs';

/** Checks for an update once per launch, asks the user to confirm, then shows the download progress. */
export function UpdateProgressModal() {
  const [progress, setProgress] = useState<number>();
  const styles = useStyles();
  useEffect(() => {
    checkAndInstallUpdate(setProgress)
      .catch(() => debugLog('update failed'))
      .then(() => setProgress(undefined));
  }, []);
  const percent = `${Math.round((progress ?? 0) * 100)}%` as const;
  return (
    <Overlay label={Strings.UPDATING} visible={progress !== undefined}>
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

async function checkAndInstallUpdate(onProgress: (progress: number) => void) {
  if (!(await updates.isAvailable())) return;
  const buttons = {no: Strings.LATER, yes: Strings.UPDATE_NOW};
  if (!(await showConfirm(Strings.UPDATE_READY, Strings.UPDATE_PROMPT, buttons))) return;
  onProgress(0);
  await updates.download(onProgress);
  await savePrinterForRestart();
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
    ...tabularNums,
    alignSelf: 'flex-end',
  },
  track: {height: 6, borderRadius: t.radius.full, overflow: 'hidden', backgroundColor: t.surfaceVariant},
  bar: {height: 6, borderRadius: t.radius.full, backgroundColor: t.primary},
}));
