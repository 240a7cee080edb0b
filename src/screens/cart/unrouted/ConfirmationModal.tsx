/*
 * Renders a question with an optional pair of cancel and apply buttons in a bottom sheet. It keeps
 * no state: the parent decides through ShowModal whether the sheet is visible, and a press does no
 * more than call a handler from the props.
 */
import {Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {DividerLine} from '@/components/DividerLine';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Strings} from '@/languages/strings';
import {halfRow} from '@/theme/common';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  ShowModal?: boolean;
  /** Called by the close and the cancel button. The parent must close the sheet itself. */
  closeModal?: () => void;
  /**
   * Runs on apply alone. closeModal is not called along with it, so a handler that should also
   * dismiss the sheet must do that itself.
   */
  bottomButtonClick?: () => void;
  /**
   * Unless this is set, neither cancel nor apply is rendered, and the header's close button is
   * left to dismiss the sheet.
   */
  showBottomButton?: boolean;
  headerTitle?: string;
  mainText?: string;
};

/** A question in a bottom sheet. Only its buttons answer it: it ignores the back key and the backdrop. */
export function ConfirmationModal({headerTitle, mainText, closeModal, ...props}: Props) {
  const styles = useStyles();
  // The label uses `||`, so an empty title or text is skipped as well: a headerTitle of '' with
  // the mainText 'Remove it?' gives the label 'Remove it?'.
  return (
    <BottomSheetModal
      label={headerTitle || mainText || Strings.CONFIRM}
      isModalVisible={props.ShowModal}
      mainContainView={() => (
        <>
          <SheetHeader title={headerTitle} onClose={closeModal} />
          <DividerLine />
          {mainText ? <Text style={styles.message}>{mainText}</Text> : null}
          {props.showBottomButton ? (
            <View style={styles.buttons}>
              <BorderedButton btnText={Strings.CANCEL} onPress={closeModal} containerStyle={halfRow} />
              <IconTextButton
                btnText={Strings.APPLY}
                onPress={props.bottomButtonClick}
                containerStyle={halfRow}
              />
            </View>
          ) : null}
        </>
      )}
    />
  );
}

const useStyles = makeStyles(t => ({
  message: {...t.type('regular', 14), padding: moderateScale(20), textAlign: 'center'},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12), marginTop: moderateScale(8)},
}));
