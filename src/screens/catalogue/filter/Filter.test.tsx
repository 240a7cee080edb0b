/*
 * Tests the filter screen under fake timers: how accessibility actions step the minimum price, and
 * whether the loader goes away after a detour to another screen. The blank outerScreen exists only
 * as the destination of that detour.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {noFilter} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {goBack, openRoute} from '@/routing/navigate';
import {openScreen} from '@test/openScreen';
import {Filter} from './Filter';

beforeEach(async () => {
  // This comes before the screen opens, so that timers which the screen starts are fake as well
  // and can be advanced.
  jest.useFakeTimers();
  const data = {allFilters: [], selection: noFilter, listId: ''};
  await openScreen({filter: () => Filter, outerScreen: () => () => null}, 'filter', {data});
});
afterEach(() => jest.useRealTimers());

test('accessibility actions step the minimum price by 1 near zero, and not below zero', () => {
  const step = (actionName: string) =>
    fireEvent(screen.getAllByRole('adjustable')[0]!, 'accessibilityAction', {nativeEvent: {actionName}});
  step('increment');
  expect(screen.getByText('1')).toBeOnTheScreen();
  // The first decrement goes from 1 to 0. The second would give -1 if the price were not held at
  // its lower bound.
  step('decrement');
  step('decrement');
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test('the loader is gone on return if another screen opened while the filter was being applied', async () => {
  fireEvent.press(screen.getByRole('button', {name: Strings.APPLY}));
  expect(screen.getByText(Strings.LOADING)).toBeOnTheScreen();
  act(() => openRoute('outerScreen'));
  // This time passes while outerScreen is on top, so the filter is applied out of sight. The
  // second wait lets the screen settle after the return.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  act(() => goBack());
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByText(Strings.LOADING)).not.toBeOnTheScreen();
});
