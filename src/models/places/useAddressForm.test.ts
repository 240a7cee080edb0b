import {act, renderHook} from '@testing-library/react-native';
import type {AddressRecord} from '@/domain/place/records';
import {useAddressForm} from './useAddressForm';

const entry: AddressRecord = {
  id: 7,
  address: 'Lindenstrasse 4',
  street: 'Lindenstrasse',
  city: 'Zürich',
  state: 'ZH',
  country: 'Switzerland',
  latitude: '47.37',
  longitude: '8.54',
  is_primary: 0,
  type: 1,
};

test('if the chosen place fails to load, its text is not saved with the old street and coordinates', async () => {
  const save = jest.fn(async () => true);
  const {result} = renderHook(() => useAddressForm({entry, save}));
  act(() => result.current.addressField.onChangeText('Seeweg 9'));
  await act(() => result.current.addressField.onPick(Promise.resolve(undefined)));
  await act(() => result.current.submit());
  expect(save).not.toHaveBeenCalled();

  for (const field of ['street', 'city', 'states', 'country'] as const) {
    act(() => result.current.form.setValue(field, 'typed'));
  }
  await act(() => result.current.submit());
  expect(save).toHaveBeenCalledWith(
    expect.objectContaining({address: 'Seeweg 9', latitude: '', longitude: ''}),
  );
});

test.each([
  ['keeps', 'added to', 'Lindenstrasse 4, 2nd floor', entry.latitude],
  ['loses', 'replaced', 'Seeweg 9', ''],
])('an address %s its coordinates if its text is %s by typing', async (_, __, address, latitude) => {
  const save = jest.fn(async () => true);
  const {result} = renderHook(() => useAddressForm({entry, save}));
  act(() => result.current.addressField.onChangeText(address));
  await act(() => result.current.submit());
  expect(save).toHaveBeenCalledWith(expect.objectContaining({address, latitude, city: 'Zürich'}));
});
