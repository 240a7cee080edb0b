import {toCome} from '@/components/PlainPage';

export const taxiScreens = {
  TaxiHomeScreen: toCome,
  HomeScreenTaxi: toCome,
  ChooseCarTypeAndTimeTaxi: toCome,
  PickupTaxiOrderDetail: toCome,
  AddVehicleDetails: toCome,
};
