/*
 * Wraps the empty cart view and the confirmation sheet in a screen, so that each can be rendered
 * alone without props.
 */
import {useState} from 'react';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {ConfirmationModal} from './ConfirmationModal';
import {EmptyCartView} from './EmptyCartView';

export const EmptyCartPreview = () => (
  <ScreenWrapper>
    <EmptyCartView />
  </ScreenWrapper>
);

export function ConfirmationPreview() {
  // The sheet starts open. Once a button has closed it, nothing here but a remount opens it again.
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  return (
    <ScreenWrapper>
      <ConfirmationModal
        ShowModal={isOpen}
        mainText={Strings.AREYOUSURE}
        showBottomButton
        closeModal={close}
        bottomButtonClick={close}
      />
    </ScreenWrapper>
  );
}
