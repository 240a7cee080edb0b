import type {Flag, Numeric} from '@/domain/flag';

/** The location that home, lists and searches are loaded for. The fields are empty strings until it is known. */
export type HomeLocation = {
  address: string;
  latitude: Numeric;
  longitude: Numeric;
  /** Set when the location comes from the address book. */
  type?: Numeric;
  type_name?: string;
  /** The location may be one of the user's addresses, so signing out clears it. */
  isPersonal?: boolean;
};

/** A place selected from search results or a map. */
export type PlaceDetails = {
  formatted_address: string;
  geometry: {location: {lat: number; lng: number}};
};

export const emptyLocation: HomeLocation = {address: '', latitude: '', longitude: ''};

/** 1 home, 2 work, 3 other. */
export type AddressType = 1 | 2 | 3;

/** An entry of the address book as the back end returns it. */
export type AddressRecord = {
  id: number;
  user_id?: number;
  address: string;
  street?: string | null;
  city?: string | null;
  state?: string | null;
  /** Some back ends name the state so. */
  states?: string | null;
  pincode?: Numeric | null;
  country?: string | null;
  country_code?: string | null;
  phonecode?: Numeric | null;
  latitude?: Numeric | null;
  longitude?: Numeric | null;
  is_primary?: Flag;
  type?: AddressType;
  type_name?: string | null;
  house_number?: Numeric | null;
};

/** One stop of a courier job or ride. */
export type OrderTask = {
  pre_address?: string;
  address: string;
  latitude: Numeric;
  longitude: Numeric;
  /** 1 pick-up, 2 drop-off. */
  task_type_id: 1 | 2;
  post_code?: string;
  short_name?: string;
};
