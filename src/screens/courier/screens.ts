import {toCome} from '@/components/PlainPage';

export const courierScreens = {
  HomeScreenCourier: toCome,
  Delivery: toCome,
  SendProduct: toCome,
  ShippingDetails: toCome,
  BuyProduct: toCome,
  ConfirmDetailsBuy: toCome,
  Payment: toCome,
  PaymentSuccess: toCome,
  Tracking: toCome,
  TrackDetail: toCome,
  PickupLocation: toCome,
  SetLocationInMap: toCome,
  MultipleDropOffSelection: toCome,
  ChooseCarTypeAndTime: toCome,
  PickupOrderDetail: toCome,
  CabDriverLocationTrackAndDetail: toCome,
};
