import {createChannel} from './channel';

export type AlertButton = {text: string; style?: 'cancel' | 'destructive'; onPress?: () => void};
export type Alert = {title: string; message: string; buttons: AlertButton[]; dismissable: boolean};

/** Modal alerts, rendered by the app so that they look the same on native and in the browser. */
export const alerts = createChannel<Alert>();

export function showAlert(
  title: string | undefined,
  message: string | undefined,
  buttons: AlertButton[],
  {dismissable = false}: {dismissable?: boolean} = {},
) {
  alerts.send({title: title ?? '', message: message ?? '', buttons, dismissable});
}

/** Shows a two-button alert and resolves to true if the user confirms. */
export const showConfirm = (
  title: string,
  message: string,
  {no, yes}: {no: string; yes: string},
): Promise<boolean> =>
  new Promise(resolve => {
    showAlert(title, message, [
      {text: no, style: 'cancel', onPress: () => resolve(false)},
      {text: yes, onPress: () => resolve(true)},
    ]);
  });

export type ActionSheet = {
  title?: string;
  options: string[];
  cancelIndex?: number;
  destructiveIndex?: number;
  onPick: (index: number) => void;
};

export const actionSheets = createChannel<ActionSheet>();

/** Resolves to the index of the selected option, or to `cancelIndex` if the sheet is dismissed. */
export const showActionSheet = (sheet: Omit<ActionSheet, 'onPick'>): Promise<number> =>
  new Promise(resolve => actionSheets.send({...sheet, onPick: resolve}));
