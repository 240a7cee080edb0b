// On a phone the build carries its settings; here the example build does.
jest.mock('expo-constants', () => {
  const actual = jest.requireActual('expo-constants');
  const example = jest.requireActual('../../config/example/tenant.json');
  const tenant = {...example, backEnd: 'http://sandbox.test', mapServices: 'http://sandbox.test'};
  return {...actual, __esModule: true, default: {...actual.default, expoConfig: {extra: {tenant}}}};
});
