import {waitFor} from '@testing-library/react-native';
import {buildSettings} from '@/config';
import {DomainConstants} from '@/domain/constants';
import type {HomeCategory} from '@/domain/home/records';
import {openCategory} from '@/models/home/openCategory';
import {device} from '@/platform/device';
import {links} from '@/platform/links';
import {AppStore} from '@/store/store';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {isClient} from './isClient';
import {loadTenant} from './loadTenant';

const ownIds = {ios: 'app.own', android: 'app.own'};

beforeEach(async () => {
  startSandbox();
  device.applicationId = 'app.own';
  Object.assign(buildSettings, {appIds: undefined, shortCodes: undefined});
  await loadTenant();
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['no tables', {}, false],
  ['its application id', {appIds: {teskil: ownIds}}, true],
  ['its id under another key', {appIds: {fennic: ownIds}}, false],
  ['its id for the other platform only', {appIds: {teskil: {...ownIds, [device.platform]: 'other'}}}, false],
  ["the tenant's code", {shortCodes: {teskil: 'a00001'}}, true],
  ["another tenant's code", {shortCodes: {teskil: 'a00002'}}, false],
])('isClient with %s', (_, tables, expected) => {
  Object.assign(buildSettings, tables);
  expect(isClient('teskil')).toBe(expected);
});

test('only the build that can change its tenant saves the code', async () => {
  expect(AppStore.getState().initBoot.shortCodeStatus).toBeNull();
  buildSettings.appIds = {zoveredadod: ownIds};
  await loadTenant('a00003');
  expect(AppStore.getState().initBoot.shortCodeStatus).toBe('a00003');
});

test('the ride-hailing link falls back to the store page and then the web site', async () => {
  Object.assign(buildSettings, {shortCodes: {morvenna: 'a00001'}, rideHailingSite: 'https://rides.example'});
  await loadTenant('a00001');
  await signInAs('mia@example.com');
  const open = jest.spyOn(links, 'open').mockResolvedValue(false);
  openCategory({id: 1, name: 'Rides', redirect_to: DomainConstants.PICKUPANDDELIEVRY} as HomeCategory);
  await waitFor(() => expect(open).toHaveBeenCalledTimes(3));
  expect(open.mock.calls.flat()).toEqual([
    'uber://',
    expect.stringMatching(/368677368|com\.ubercab/),
    'https://rides.example/in/en/',
  ]);
});
