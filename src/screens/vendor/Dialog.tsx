/*
 * Frames any content as a titled card in a modal, with a header that can close it. That header
 * gets onClose in every case, but the modal gets it only with isDismissable, so by default a tap
 * beside the card doesn't discard what was entered.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {HeaderModal} from '@/components/overlays/HeaderModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {moderateScale} from '@/theme/sizes';

type Props = {
  isVisible: boolean;
  title: string;
  onClose: () => void;
  /** Lets a backdrop tap or a back press close it too. */
  isDismissable?: boolean;
  children: ReactNode;
};

export const Dialog = ({isVisible, title, onClose, isDismissable, children}: Props) => (
  <HeaderModal
    label={title}
    isVisible={isVisible}
    onClose={isDismissable ? onClose : undefined}
    mainViewStyle={styles.card}
    topCustomComponent={() => <SheetHeader title={title} onClose={onClose} />}
    modalMainContent={() => children}
  />
);

const styles = StyleSheet.create({card: {padding: moderateScale(18), paddingTop: moderateScale(10)}});
