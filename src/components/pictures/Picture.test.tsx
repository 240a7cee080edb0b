/*
 * Covers the whole retry cycle of Picture against the real store: request, failure, then a
 * reconnect that restores the source.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {Actions} from '@/actions/actions';
import {AppStore} from '@/store/store';
import {Picture} from './Picture';

test('a picture that failed is requested again once the phone is back online', () => {
  const uri = 'https://example.com/soup.png';
  render(
    <Provider store={AppStore}>
      <Picture source={uri} width={40} height={40} accessibilityLabel="Soup" />
    </Provider>,
  );
  // Queried anew on each call, since a render replaces the props.
  const getSource = () => screen.getByLabelText('Soup').props.source;
  expect(getSource()).toMatchObject([{uri}]);
  fireEvent(screen.getByLabelText('Soup'), 'error', {nativeEvent: {error: 'offline'}});
  expect(getSource()).not.toMatchObject([{uri}]);
  // Going offline first matters: the retry fires on the change from offline to online, not on
  // being online.
  act(() => Actions.updateInternetConnection(false));
  act(() => Actions.updateInternetConnection(true));
  expect(getSource()).toMatchObject([{uri}]);
});
