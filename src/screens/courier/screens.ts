import {notImplemented} from '@/components/NotImplementedScreen';

export const courierScreens = {
  HomeScreenCourier: notImplemented,
  Delivery: notImplemented,
  SendProduct: notImplemented,
  ShippingDetails: notImplemented,
  BuyProduct: notImplemented,
  ConfirmDetailsBuy: notImplemented,
  Payment: notImplemented,
  PaymentSuccess: notImplemented,
  Tracking: notImplemented,
  TrackDetail: notImplemented,
  PickupLocation: notImplemented,
  SetLocationInMap: notImplemented,
  MultipleDropOffSelection: notImplemented,
  ChooseCarTypeAndTime: notImplemented,
  PickupOrderDetail: notImplemented,
  CabDriverLocationTrackAndDetail: notImplemented,
};
