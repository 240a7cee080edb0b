import type {Numeric} from '@/domain/flag';
import type {AddressType} from './records';

/** The request body for adding or updating an address. Unknown fields are omitted. */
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
