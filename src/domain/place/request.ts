import type {Numeric} from '@/domain/flag';
import type {AddressType} from './records';

/** An address as the forms send it. Parts that are not known are left out. */
export type AddressRequest = {
  address: string;
  street?: string;
  city?: string;
  state?: string;
  pincode?: string;
  country?: string;
  country_code?: string;
  phonecode?: string;
  latitude: Numeric;
  longitude: Numeric;
  is_primary: 1 | '';
  address_type?: AddressType;
  type_name?: string | false;
  house_number?: string;
};
