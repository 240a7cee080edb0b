import {act} from '@testing-library/react-native';

/**
 * Waits until every call of a spied-on action has settled and the app has handled the result. Use it before asserting
 * that a response changed nothing: the assertion would also pass while the request is still in flight.
 */
export async function waitForCalls(action: jest.SpyInstance) {
  expect(action).toHaveBeenCalled();
  await act(() => Promise.allSettled(action.mock.results.map(({value}) => value)));
}
