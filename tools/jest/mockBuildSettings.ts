// A real build embeds the tenant's settings. Tests use the example tenant's, pointed at the sandbox.
jest.mock('@/platform/manifest', () => {
  const example = jest.requireActual('../../config/example/tenant.json');
  const tenant = {...example, backEnd: 'http://sandbox.test', mapServices: 'http://sandbox.test'};
  return {manifest: {extra: {tenant}}};
});
