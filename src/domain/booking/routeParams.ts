import type {PromoCodeSelection} from '@/domain/cart/routeParams';
import type {Numeric} from '@/domain/flag';
import type {HomeCategory} from '@/domain/home/records';
import type {PaymentOption} from '@/domain/payment/records';
import type {PlaceResult} from '@/domain/place/googlePlace';
import type {PinnedStop} from '@/domain/place/pin';
import type {OrderTask} from '@/domain/place/records';
import type {CabVendor, VehicleOption} from './records';

/** The day as "YYYY-MM-DD" and the time as "HH:mm", in the device's time zone. */
export type RideDateTime = {slectedDate?: string | null; selectedTime?: string | null};

export type AddaddressParams = {
  data?: Partial<HomeCategory> & {pickup_taxi?: boolean; pickUpTimeType?: string};
  /** The category to use if `data` has none. */
  cat?: HomeCategory;
  datetime?: RideDateTime;
  pickUpTimeType?: string;
  /** On opening, the pick-up. Afterwards, the result of the pin screen. */
  prefillAdress?: PinnedStop | null;
};

export type CourierCategoryParams = {data?: Partial<HomeCategory>};

export type StopFieldName = 'pickUpLocation' | 'dropOffLocation' | 'dropOffLocationTwo';

/** Names the field that a pinned place is for. */
type PinnedField = {type?: StopFieldName; addressType?: 'pickup' | 'dropoff'};

export type MapPinParams = PinnedField & {
  /** Where the map starts if the device's position is unknown. */
  near?: {latitude: Numeric; longitude: Numeric};
};

export type PinnedPlaceParams = PinnedField & {details?: PlaceResult};

/** What a stops screen passes to a booking screen. */
export type CabBookingParams = {
  /** The coordinates of `tasks`. */
  location: {latitude: Numeric; longitude: Numeric}[];
  /** The category's id. */
  id?: number;
  tasks: OrderTask[];
  cabVendors: CabVendor[];
  pickUpTimeType?: string;
  /** Parcels only: "YYYY-MM-DD HH:mm". */
  selectedDateAndTime?: string;
  /** Rides only. */
  datetime?: RideDateTime;
  /** Set if a ride was started outside the taxi home screen. */
  pickup_taxi?: boolean;
  /** Added by the offers screen. */
  promocodeDetail?: PromoCodeSelection;
  /** Added by the payment options screen. */
  selectedMethod?: PaymentOption;
};

/** Stable reference, so that a missing list doesn't cause a re-render. */
const NONE: never[] = [];

export const bookingParams = (params: Partial<CabBookingParams> | undefined): CabBookingParams => ({
  location: NONE,
  tasks: NONE,
  cabVendors: NONE,
  ...params,
});

export type DriverPlaceholderParams = {
  selectedCarOption?: VehicleOption | null;
  orderDetail?: {order_number?: number | string | null; payable_amount?: number | string | null} | null;
};
