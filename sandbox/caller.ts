import type {Sandbox} from './createSandbox';

const DEVICE = {device_type: 'android', device_token: 'test-device', fcm_token: 'test-push'};

/** Somebody who talks to the sandbox as the app does. */
export function caller(sandbox: Sandbox, tenant = 1) {
  const headers: Record<string, string> = {
    code: `a0000${tenant}`,
    currency: '1',
    language: '1',
    systemuser: 'test-device',
    timezone: 'Europe/Zurich',
    latitude: '',
    longitude: '',
    'content-type': 'application/json',
  };
  // Replies differ by call; each test knows the one that it reads.
  const send = async (method: string, path: string, body?: unknown): Promise<any> => {
    const request = new Request(`http://sandbox.test/api/v1${path}`, {
      method,
      headers,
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
      const reply = await send('POST', '/auth/login', {email, password: 'secret1', ...DEVICE});
      headers.authorization = reply.data.auth_token;
      return reply.data;
    },
  };
}
