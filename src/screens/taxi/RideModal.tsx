import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Overlay} from '@/components/overlays/Overlay';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {show: boolean; title: string; closeModal: () => void; children: ReactNode};

/** A centred card with a title and a close button. */
export function RideModal({show, title, closeModal, children}: Props) {
  const styles = useStyles();
  return (
    <Overlay label={title} visible={show} onBack={closeModal} onBackdropPress={closeModal}>
      <View style={styles.card}>
        <SheetHeader title={title} onClose={closeModal} />
        {children}
      </View>
    </Overlay>
  );
}

const useStyles = makeStyles(t => ({
  card: {
    marginHorizontal: 25,
    padding: moderateScale(20),
    paddingTop: moderateScale(8),
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
  },
}));
