/*
 * Lists one button for each kind of message or dialog, and a press shows it. The buttons are
 * generated from `samples`, so a new entry there is enough to add one.
 */
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {Strings} from '@/languages/strings';
import {showConfirm, showActionSheet, showAlert} from '@/utils/feedback/dialogs';
import {showError, showInfo, showSuccess, showToast} from '@/utils/feedback/messages';
import {Example} from './Example';

/**
 * The key is both the button text and the React key. The calls sit in functions, so `Strings` is
 * read at the press. The return type is `unknown` because results are dropped with `void`.
 */
const samples: Record<string, () => unknown> = {
  Error: () => showError(Strings.PLEASE_ENTER_VALID_PHONE_NUMBER),
  Success: () => showSuccess('Your order is on its way.'),
  Info: () =>
    showInfo('Lantern Kitchen closes in half an hour. What you order after that is cooked tomorrow.'),
  Toast: () => showToast('Copied'),
  Confirm: () =>
    showConfirm(Strings.CLEAR_CART, 'Your cart holds dishes of another kitchen.', {
      no: Strings.CANCEL,
      yes: Strings.OK,
    }),
  'Three buttons': () =>
    showAlert('Same again?', 'Ramen with soft egg', [
      {text: 'Add new'},
      {text: 'Repeat last'},
      {text: Strings.CANCEL, style: 'cancel'},
    ]),
  'Action sheet': () =>
    showActionSheet({
      title: 'Your picture',
      options: ['Camera', 'Gallery', 'Delete', Strings.CANCEL],
      cancelIndex: 3,
      destructiveIndex: 2,
    }),
};

export function Messages() {
  return (
    <Example name="utils/feedback">
      {Object.entries(samples).map(([name, show]) => (
        <BorderedButton key={name} btnText={name} onPress={() => void show()} marginBottom={10} />
      ))}
    </Example>
  );
}
