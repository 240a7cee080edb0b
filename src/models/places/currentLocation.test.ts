import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {permissions} from '@/platform/permissions';
import type {Permission} from '@/platform/permissions/types';
import {position} from '@/platform/position';
import {alerts} from '@/utils/feedback/dialogs';
import {flashes} from '@/utils/feedback/messages';
import {getDevicePosition} from './currentLocation';

const here = {latitude: 47.37, longitude: 8.54};

type Case = {
  status: Permission;
  /** The user's answer to the system's permission dialog. */
  answer?: Permission;
  /** The button that the user presses in the app's own alert. */
  press?: string;
  userInitiated: boolean;
  found?: boolean;
  shown?: string[];
};

afterEach(() => jest.restoreAllMocks());

test.each<Case>([
  {status: 'granted', userInitiated: false, found: true},
  {status: 'denied', answer: 'granted', userInitiated: true, found: true},
  {status: 'denied', answer: 'denied', userInitiated: true},
  {status: 'blocked', userInitiated: false},
  {status: 'blocked', answer: 'granted', userInitiated: true, found: true},
  {status: 'blocked', userInitiated: true, press: Strings.CANCEL, shown: [Strings.LOCATION_DISABLED_MSG]},
  {status: 'blocked', userInitiated: true, press: Strings.CONFIRM, shown: [Strings.LOCATION_DISABLED_MSG]},
  {status: 'switchedOff', userInitiated: false},
  {status: 'switchedOff', userInitiated: true, shown: [Strings.LOCATION_SWITCHED_OFF]},
])('%j', async ({status, answer = status, press, userInitiated, found, shown = []}) => {
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue(status);
  jest.spyOn(permissions, 'requestLocation').mockResolvedValue(answer);
  jest
    .spyOn(position, 'current')
    .mockImplementation(() =>
      answer === 'granted' ? Promise.resolve(here) : Promise.reject(new Error('No access')),
    );
  const openSettings = jest.spyOn(links, 'openSettings').mockImplementation(() => {});
  const texts: unknown[] = [];
  const unsubscribes = [
    flashes.listen(({text}) => texts.push(text)),
    alerts.listen(({message, buttons}) => {
      texts.push(message);
      buttons.find(({text}) => text === press)?.onPress?.();
    }),
  ];
  const result = await getDevicePosition({userInitiated});
  unsubscribes.forEach(unsubscribe => unsubscribe());

  expect(result).toEqual(found ? here : undefined);
  expect(texts).toEqual(shown);
  expect(openSettings).toHaveBeenCalledTimes(press === Strings.CONFIRM ? 1 : 0);
});
