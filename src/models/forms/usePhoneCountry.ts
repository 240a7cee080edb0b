import {useState} from 'react';
import type {Numeric} from '@/domain/flag';
import type {Country} from '@/domain/place/countries';
import {selectProfile} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

type PhoneCountry = {callingCode?: Numeric | null; cca2?: string | null};

/** Where a phone number is at home, as phone fields want it: the user's own country, else the tenant's. */
export function usePhoneCountry(own: PhoneCountry = {}) {
  const tenants = useAppSelector(selectProfile)?.country;
  const [country, setCountry] = useState({
    callingCode: String(own.callingCode || tenants?.phonecode || '91'),
    cca2: own.cca2 || tenants?.code || 'IN',
  });
  return {
    ...country,
    onCountryChange: ({callingCode, cca2}: Country) => setCountry({callingCode: callingCode[0] ?? '', cca2}),
  };
}
