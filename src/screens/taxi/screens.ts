/*
 * Offers the taxi screens as functions that return the component, the form in which the tests hand
 * them to openScreen; the imports are static, so the modules load together and not at the first
 * call.
 */
import {AddVehicleDetails} from './AddVehicleDetails';
import {ChooseCarTypeAndTimeTaxi} from './booking/ChooseCarTypeAndTimeTaxi';
import {TaxiHomeScreen} from './home/TaxiHomeScreen';
import {HomeScreenTaxi} from './HomeScreenTaxi';
import {PickupTaxiOrderDetail} from './tracking/PickupTaxiOrderDetail';

export const taxiScreens = {
  TaxiHomeScreen: () => TaxiHomeScreen,
  HomeScreenTaxi: () => HomeScreenTaxi,
  ChooseCarTypeAndTimeTaxi: () => ChooseCarTypeAndTimeTaxi,
  PickupTaxiOrderDetail: () => PickupTaxiOrderDetail,
  AddVehicleDetails: () => AddVehicleDetails,
};
