import {notImplemented} from '@/components/NotImplementedScreen';

export const taxiScreens = {
  TaxiHomeScreen: notImplemented,
  HomeScreenTaxi: notImplemented,
  ChooseCarTypeAndTimeTaxi: notImplemented,
  PickupTaxiOrderDetail: notImplemented,
  AddVehicleDetails: notImplemented,
};
