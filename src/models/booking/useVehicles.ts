import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {CabVendor, VehicleList, VehicleOption} from '@/domain/booking/records';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import {rowsOf} from '@/domain/catalogue/rows';
import {useRequest} from '@/models/requests/useRequest';

const PAGE = {page: 1, limit: 12};

/** The vehicles of the selected vendor, the selected vehicle, and the promo code that was verified for it. */
export function useVehicles(params: CabBookingParams, listsByCategory: boolean) {
  const {cabVendors: vendors, location, id: categoryId, promocodeDetail} = params;
  const [selection, setSelection] = useState<{vendorId?: number; vehicleId?: number}>({});
  const [droppedCode, setDroppedCode] = useState<typeof promocodeDetail>();
  const vendor = vendors.find(({id}) => id === selection.vendorId) ?? vendors[0];

  async function load(): Promise<VehicleList> {
    if (!vendor) return {};
    const path = listsByCategory && categoryId ? [vendor.id, categoryId] : [vendor.id];
    return (await Actions.getAllCarAndPrices(path, {locations: location}, PAGE)).data ?? {};
  }
  const request = useRequest(load, {key: JSON.stringify([vendor?.id, location])});
  const vehicles = rowsOf(request.data?.products);
  const vehicle = vehicles.find(({id}) => id === selection.vehicleId) ?? vehicles[0];
  const hasCode = promocodeDetail !== droppedCode && promocodeDetail?.vendorInfo.vendor.id === vehicle?.id;

  return {
    vendors,
    vendor,
    vehicles,
    vehicle,
    coupon: hasCode ? promocodeDetail?.couponInfo : undefined,
    loyaltyAmount: request.data?.loyalty_amount_saved,
    isLoading: request.isLoading,
    hasFailed: request.hasFailed,
    retry: request.reload,
    removeCoupon: () => setDroppedCode(promocodeDetail),
    selectVendor({id}: CabVendor) {
      if (id !== vendor?.id) setSelection({vendorId: id});
    },
    selectVehicle: ({id}: VehicleOption) => setSelection({vendorId: vendor?.id, vehicleId: id}),
  };
}

export type VehiclesModel = ReturnType<typeof useVehicles>;
