import {notImplemented} from '@/components/NotImplementedScreen';
import {AddVehicleDetails} from './AddVehicleDetails';
import {ChooseCarTypeAndTimeTaxi} from './booking/ChooseCarTypeAndTimeTaxi';
import {TaxiHomeScreen} from './home/TaxiHomeScreen';
import {PickupTaxiOrderDetail} from './tracking/PickupTaxiOrderDetail';

export const taxiScreens = {
  TaxiHomeScreen: () => TaxiHomeScreen,
  HomeScreenTaxi: notImplemented,
  ChooseCarTypeAndTimeTaxi: () => ChooseCarTypeAndTimeTaxi,
  PickupTaxiOrderDetail: () => PickupTaxiOrderDetail,
  AddVehicleDetails: () => AddVehicleDetails,
};
