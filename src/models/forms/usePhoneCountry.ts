import {useState} from 'react';
import type {Numeric} from '@/domain/flag';
import type {Country} from '@/domain/place/countries';
import {selectProfile} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

type PhoneCountry = {callingCode?: Numeric | null; cca2?: string | null};

/** Returns the country props of a phone input. Starts with `initial`, or else the tenant's country. */
export function usePhoneCountry(initial: PhoneCountry = {}) {
  const tenantCountry = useAppSelector(selectProfile)?.country;
  const [country, setCountry] = useState({
    callingCode: String(initial.callingCode || tenantCountry?.phonecode || '91'),
    cca2: initial.cca2 || tenantCountry?.code || 'IN',
  });
  return {
    ...country,
    onCountryChange: ({callingCode, cca2}: Country) => setCountry({callingCode: callingCode[0] ?? '', cca2}),
  };
}
