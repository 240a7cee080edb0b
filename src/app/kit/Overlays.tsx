/*
 * Opens overlays one at a time from a column of buttons, and keeps one more sheet in a fixed box
 * at the end. The single `open` value names the overlay on show, and each overlay compares it with
 * its own name. The sheet and the card share `content`, whose button stacks a question and then an
 * error message on top of them.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {AnimatedLoaderModal} from '@/components/loaders/AnimatedLoaderModal';
import {BarLoaderOverlay} from '@/components/loaders/BarLoaderOverlay';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {BottomSheetWrapper} from '@/components/overlays/BottomSheetWrapper';
import {HeaderModal} from '@/components/overlays/HeaderModal';
import {Strings} from '@/languages/strings';
import {useCommonStyles} from '@/theme/common';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {Example} from './Example';

type OverlayName = 'sheet' | 'card' | 'loader' | 'barLoader';

export function Overlays() {
  const common = useCommonStyles();
  // One name instead of four flags means that opening one overlay hides the one before;
  // `undefined` means none is open.
  const [open, setOpen] = useState<OverlayName>();
  const close = () => setOpen(undefined);
  // Returns the press handler, so `show('sheet')` can be passed to `onPress` without opening
  // anything during render.
  const show = (name: OverlayName) => () => {
    setOpen(name);
    // The loaders are given no close callback below, so this timer takes them away after 3
    // seconds.
    if (name === 'loader' || name === 'barLoader') setTimeout(close, 3000);
  };
  // A function, because the two modals take one as a prop, while the sheet in the box takes its
  // result as children.
  const content = () => (
    <>
      <Text style={common.futuraBtHeavyFont16}>{Strings.CANCEL_ORDER}</Text>
      <DividerLine lineStyle={{marginVertical: 14}} />
      <Text style={common.mediumFont14}>
        A question over a sheet, and a message over both, can be seen and answered.
      </Text>
      <GradientButton
        btnText={Strings.OK}
        marginTop={20}
        onPress={async () => {
          // Waiting here keeps the message from appearing along with the question. The result is
          // not read, so the message follows whichever value the promise resolves to. The overlay
          // below stays open, as `close` is not called.
          await showConfirm(Strings.CANCEL_ORDER, 'Are you sure?', {no: Strings.CANCEL, yes: Strings.OK});
          showError('The kitchen has already started.');
        }}
      />
    </>
  );
  // The box at the end is 300 high, so both snap points, 80 and 240, fit inside it.
  return (
    <Example name="BottomSheetModal, HeaderModal, AnimatedLoaderModal, BarLoaderOverlay">
      <BorderedButton btnText="Sheet" onPress={show('sheet')} />
      <BorderedButton btnText="Card" onPress={show('card')} marginTop={10} />
      <BorderedButton btnText="Loader" onPress={show('loader')} marginTop={10} />
      <BorderedButton btnText="Bar loader" onPress={show('barLoader')} marginTop={10} />
      <BottomSheetModal
        label="Example"
        isModalVisible={open === 'sheet'}
        onBackdropPress={close}
        mainContainView={content}
      />
      <HeaderModal
        label="Example"
        isVisible={open === 'card'}
        onClose={close}
        topCustomComponent={null}
        centerTitle={Strings.SETTINGS}
        onPressLeft={close}
        mainViewStyle={{padding: 20}}
        modalMainContent={content}
      />
      <AnimatedLoaderModal visible={open === 'loader'} loaderTitle={Strings.LOADING} />
      <BarLoaderOverlay isLoading={open === 'barLoader'} withModal />
      <View style={{height: 300, marginTop: 20, overflow: 'hidden', backgroundColor: '#9BC'}}>
        <BottomSheetWrapper minSnapPoint={80} maxSnapPoint={240} index={1}>
          {content()}
        </BottomSheetWrapper>
      </View>
    </Example>
  );
}
