import {act, renderHook} from '@testing-library/react-native';
import type {AddressRecord} from '@/domain/place/records';
import {useAddressForm} from './useAddressForm';

const entry: AddressRecord = {
  id: 7,
  address: 'Lindenstrasse 4, Zürich',
  street: 'Lindenstrasse',
  city: 'Zürich',
  state: 'ZH',
  country: 'Switzerland',
  country_code: 'CH',
  phonecode: 41,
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

const {latitude} = entry;
test.each([
  ['a note', {address: 'Flat 3, Lindenstr. 4'}, {latitude, country_code: 'CH', phonecode: '41'}],
  ['another street', {address: 'Seeweg 9, Zürich'}, {latitude: '', country_code: 'CH', phonecode: '41'}],
  ['the same street in another city', {address: 'Lindenstrasse 4, Bern', city: 'Bern'}, {latitude: ''}],
  ['a corrected city', {city: 'Oerlikon'}, {latitude}],
  ['another country', {country: 'Germany'}, {latitude: '', country_code: '', phonecode: ''}],
  ['the country in another language', {country: 'Schweiz'}, {latitude, country_code: 'CH'}],
])('after typing %s, the address keeps only the position that fits', async (_, typed, expected) => {
  const save = jest.fn(async () => true);
  const {result} = renderHook(() => useAddressForm({entry, save}));
  for (const [field, text] of Object.entries(typed))
    act(() => result.current.form.setValue(field as keyof typeof typed, text));
  await act(() => result.current.submit());
  expect(save).toHaveBeenCalledWith(expect.objectContaining({...typed, ...expected}));
});
