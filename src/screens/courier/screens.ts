/*
 * Maps screen names to functions that return the screen components. A component is read when its
 * function is called, not while the object is built, so modules that import each other in a circle
 * do not leave an undefined component in the map. Each function has to return the component
 * itself, not a rendered element.
 */
import {ChooseCarTypeAndTime} from './booking/ChooseCarTypeAndTime';
import {ShippingDetails} from './booking/ShippingDetails';
import {Delivery} from './Delivery';
import {HomeScreenCourier} from './HomeScreenCourier';
import {BuyProduct} from './samples/BuyProduct';
import {CabDriverLocationTrackAndDetail} from './samples/CabDriverLocationTrackAndDetail';
import {ConfirmDetailsBuy} from './samples/ConfirmDetailsBuy';
import {Payment} from './samples/Payment';
import {PaymentSuccess} from './samples/PaymentSuccess';
import {TrackDetail} from './samples/TrackDetail';
import {Tracking} from './samples/Tracking';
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
  BuyProduct: () => BuyProduct,
  ConfirmDetailsBuy: () => ConfirmDetailsBuy,
  Payment: () => Payment,
  PaymentSuccess: () => PaymentSuccess,
  Tracking: () => Tracking,
  TrackDetail: () => TrackDetail,
  PickupLocation: () => PickupLocation,
  SetLocationInMap: () => SetLocationInMap,
  // The key is not the name that `openRoute` gets for this screen: the stops form is opened as
  // `multiselectcategory`.
  MultipleDropOffSelection: () => MultipleDropOffSelection,
  ChooseCarTypeAndTime: () => ChooseCarTypeAndTime,
  PickupOrderDetail: () => PickupOrderDetail,
  CabDriverLocationTrackAndDetail: () => CabDriverLocationTrackAndDetail,
};
