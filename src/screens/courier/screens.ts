import {notImplemented} from '@/components/NotImplementedScreen';
import {ChooseCarTypeAndTime} from './booking/ChooseCarTypeAndTime';
import {ShippingDetails} from './booking/ShippingDetails';
import {Delivery} from './Delivery';
import {HomeScreenCourier} from './HomeScreenCourier';
import {MultipleDropOffSelection} from './stops/MultipleDropOffSelection';
import {PickupLocation} from './stops/PickupLocation';
import {SendProduct} from './stops/SendProduct';
import {SetLocationInMap} from './stops/SetLocationInMap';
import {PickupOrderDetail} from './tracking/PickupOrderDetail';

export const courierScreens = {
  HomeScreenCourier: () => HomeScreenCourier,
  Delivery: () => Delivery,
  SendProduct: () => SendProduct,
  ShippingDetails: () => ShippingDetails,
  BuyProduct: notImplemented,
  ConfirmDetailsBuy: notImplemented,
  Payment: notImplemented,
  PaymentSuccess: notImplemented,
  Tracking: notImplemented,
  TrackDetail: notImplemented,
  PickupLocation: () => PickupLocation,
  SetLocationInMap: () => SetLocationInMap,
  MultipleDropOffSelection: () => MultipleDropOffSelection,
  ChooseCarTypeAndTime: () => ChooseCarTypeAndTime,
  PickupOrderDetail: () => PickupOrderDetail,
  CabDriverLocationTrackAndDetail: notImplemented,
};
