import type {Sandbox} from './createSandbox';
import {PASSWORD} from './db/accounts';
import {tenantCode} from './db/tenants';

const DEVICE = {device_type: 'android', device_token: 'test-device', fcm_token: 'test-push'};

/** Creates a client for tests that sends the same headers as the app. */
export function createApiClient(sandbox: Pick<Sandbox, 'fetch'>, tenant = 1, origin = 'http://sandbox.test') {
  const headers: Record<string, string> = {
    code: tenantCode(tenant),
    currency: '1',
    language: '1',
    systemuser: 'test-device',
    timezone: 'Europe/Zurich',
    'content-type': 'application/json',
  };
  // Untyped, because the response differs by endpoint and each test asserts what it reads.
  const send = async (method: string, path: string, body?: unknown): Promise<any> => {
    const request = new Request(`${origin}/api/v1${path}`, {
      method,
      headers: path.startsWith('/orders') ? {latitude: '', longitude: '', ...headers} : headers,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const response = await sandbox.fetch(request);
    return response.headers.get('content-type')?.startsWith('application/json') ? response.json() : response;
  };
  return {
    headers,
    get: (path: string) => send('GET', path),
    post: (path: string, body: unknown = {}) => send('POST', path, body),
    async signIn(email = 'mia@example.com') {
      const {data: user} = await send('POST', '/auth/login', {email, password: PASSWORD, ...DEVICE});
      headers.authorization = user.auth_token;
      return user;
    },
  };
}
