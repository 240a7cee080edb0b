import {callingCodeOf} from './countries';

type AddressComponent = {long_name: string; short_name: string; types: readonly string[]};

/** A place from Google's web services. Which fields are present depends on the service. */
export type PlaceResult = {
  place_id?: string;
  name?: string;
  /** A short address. */
  vicinity?: string;
  formatted_address?: string;
  geometry?: {location: {lat: number; lng: number}};
  address_components?: readonly AddressComponent[];
};

/** The address fields of a place. Unknown fields are undefined. */
type AddressParts = {
  address?: string;
  street?: string;
  city?: string;
  states?: string;
  pincode?: string;
  country?: string;
  /** Two-letter ISO code. */
  country_code?: string;
  phonecode?: string;
  latitude?: number;
  longitude?: number;
};

export function getAddressComponent(place: PlaceResult | undefined): AddressParts {
  const part = (type: string) => place?.address_components?.find(({types}) => types.includes(type));
  const country = part('country');
  return {
    address: place?.formatted_address,
    street: part('route')?.short_name,
    city: part('locality')?.short_name,
    states: part('administrative_area_level_1')?.short_name,
    pincode: part('postal_code')?.short_name,
    country: country?.long_name,
    country_code: country?.short_name,
    phonecode: country && callingCodeOf(country.short_name),
    latitude: place?.geometry?.location.lat,
    longitude: place?.geometry?.location.lng,
  };
}
