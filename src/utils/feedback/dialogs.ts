import {createChannel} from './channel';

export type AlertButton = {text: string; style?: 'cancel' | 'destructive'; onPress?: () => void};
export type Alert = {title: string; message: string; buttons: AlertButton[]; dismissable: boolean};

/** Questions that must be answered, the same on phone and browser. */
export const alerts = createChannel<Alert>();

export function showAlert(
  title: string | undefined,
  message: string | undefined,
  buttons: AlertButton[],
  {dismissable = false}: {dismissable?: boolean} = {},
) {
  alerts.send({title: title ?? '', message: message ?? '', buttons, dismissable});
}

/** Yes or no, as a promise. */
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

/** The index of the chosen option; the cancel index when the sheet is closed. */
export const pickAction = (sheet: Omit<ActionSheet, 'onPick'>): Promise<number> =>
  new Promise(resolve => actionSheets.send({...sheet, onPick: resolve}));
