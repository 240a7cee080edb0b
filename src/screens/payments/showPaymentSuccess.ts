/*
 * Confirms a successful payment in an alert with one button.
 */
import {Strings} from '@/languages/strings';
import {showAlert} from '@/utils/feedback/dialogs';

export const showPaymentSuccess = () => showAlert('', Strings.PAYMENT_SUCCESS, [{text: Strings.OK}]);
