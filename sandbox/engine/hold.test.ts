/*
 * Checks that a hold stops a single request, either before or after its handler has stored a
 * verification code.
 */
import {createApiClient} from '../apiClient';
import {createSandbox} from '../createSandbox';

test.each([
  {when: 'before', codesWhileHeld: 0},
  {when: 'after', codesWhileHeld: 1},
] as const)('holds one request $when it is handled, while others pass', async ({when, codesWhileHeld}) => {
  const sandbox = createSandbox();
  const api = createApiClient(sandbox);
  const requestCode = () => api.post('/auth/forgotPassword', {email: 'mia@example.com'});
  const hold = sandbox.hold('/auth/:action', {when});
  const onResponse = jest.fn();

  const held = requestCode().then(onResponse);
  // Without this wait, the codes could be counted before the request reaches the hold.
  await hold.received;
  expect(sandbox.db.accounts.codes).toHaveLength(codesWhileHeld);
  // Passes although the path matches, because the first request has used up the hold.
  await requestCode();
  expect(onResponse).not.toHaveBeenCalled();

  hold.release();
  await held;
  expect(onResponse).toHaveBeenCalledWith(expect.objectContaining({status: 'Success'}));
});
