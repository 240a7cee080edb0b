// A real build embeds the tenant's settings. Tests use the example tenant's, pointed at the sandbox.
jest.mock('expo-constants', () => {
  const actual = jest.requireActual('expo-constants');
  const example = jest.requireActual('../../config/example/tenant.json');
  const tenant = {...example, backEnd: 'http://sandbox.test', mapServices: 'http://sandbox.test'};
  return {...actual, __esModule: true, default: {...actual.default, expoConfig: {extra: {tenant}}}};
});
