/*
 * Builds everything the ride tracking screen shows or triggers on top of the shared
 * `useJobTracking` model. The job from that model is the single source: driver, stops, route and
 * product lines are derived from it on each render, and a saved rating is written back into it.
 * Rating opens on completion, while cancelling lives in its own hook with its own busy state.
 */
import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {Actions} from '@/actions/actions';
import {isCompleted, isUnassigned} from '@/domain/booking/job';
import {rateLines, ratingAfterSaving, ratingRequest} from '@/domain/order/rating';
import type {DispatchTracking, OrderVendorProduct, ProductRating} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {driverLocation, stopsOf} from '@/domain/order/tracking';
import {Strings} from '@/languages/strings';
import {useJobTracking} from '@/models/booking/useJobTracking';
import {openHome} from '@/models/home/openHome';
import {useDirections} from '@/models/places/useDirections';
import {useBusy} from '@/models/requests/useBusy';
import {goBack, openRoute} from '@/routing/navigate';
import {showAlert} from '@/utils/feedback/dialogs';
import {showSuccess} from '@/utils/feedback/messages';

/**
 * Copies each level it changes instead of mutating, so React sees a new job object and renders the
 * new stars.
 */
const withLineRating = (
  job: DispatchTracking,
  productId: number,
  rating: ProductRating,
): DispatchTracking => ({
  ...job,
  order_details: {
    ...job.order_details,
    products: rateLines(job.order_details?.products, productId, rating),
  },
});

/** After a booking, the screen below is the filled form, so the way back skips it. */
function leaveRide({fromCab, pickup_taxi}: OrderDetailParams) {
  if (fromCab || pickup_taxi) openHome();
  else goBack();
}

/** A ride's tracking: the shared model, plus the driver's route, cancelling and rating. */
export function useRideTracking(params: OrderDetailParams) {
  const [isRatingOpen, setRatingOpen] = useState(false);
  // A ref, not state: it must be readable at once by the next status callback and needs no render
  // of its own.
  const hasAskedForRating = useRef(false);
  const {run} = useBusy();

  const tracking = useJobTracking(params, {
    endsOnCompletion: true,
    leave: () => leaveRide(params),
    onStatusText(text, job) {
      // Completion is handled once per mount. Later status texts of a completed job stop here, so
      // a modal the user has closed doesn't open again.
      if (!isCompleted(job) || hasAskedForRating.current) return;
      hasAskedForRating.current = true;
      showSuccess(text);
      const lines = job.order_details?.products ?? [];
      // Opens if at least one product is unrated: with one of two rated it opens, with both rated
      // or no products it stays closed.
      setRatingOpen(lines.some(line => !line.product_rating));
    },
  });
  const {job} = tracking;
  const driver = driverLocation(job);
  const stops = stopsOf(job, 1);
  // The driver's position replaces the pick-up, which a home service doesn't have.
  const destinations = stops.length > 1 ? stops.slice(1) : stops;
  // With stops A, B, C the route is driver, B, C; with A alone it is driver, A. An unknown driver
  // position or a job without stops gives an empty list.
  const route = useDirections(driver && destinations.length ? [driver, ...destinations] : []);
  const lines = job?.order_details?.products ?? [];

  return {
    ...tracking,
    route,
    driver: isCompleted(job) ? undefined : driver,
    orderNumber: params.orderDetail?.order_number,
    /** Undefined until it is known. */
    isWaiting: job && isUnassigned(job) && tracking.needsDriverNow,
    canCancel: !tracking.cancelledTitle && !isCompleted(job),
    cancellation: useCancellation(params),
    rating: {
      isOpen: isRatingOpen && lines.length > 0,
      lines,
      close: () => setRatingOpen(false),
      rate: (line: OrderVendorProduct, stars: number) =>
        void run(async () => {
          const {data} = await Actions.giveRating(ratingRequest(line, stars));
          const rating = ratingAfterSaving(line, stars, data);
          // The updater works on the job held when the answer arrives, so a status update received
          // during the request isn't overwritten by the older copy.
          tracking.setJob(current => withLineRating(current, line.product_id, rating));
          if (!rating.id) await tracking.retry(); // a review needs the id
        }),
      writeReview(item: OrderVendorProduct) {
        setRatingOpen(false);
        openRoute('rateorder', {item});
      },
    },
  };
}

function useCancellation({orderId = 0, selectedVendor}: OrderDetailParams) {
  const navigation = useNavigation();
  const [isOpen, setOpen] = useState(false);
  const [reason, setReason] = useState('');
  const {busy, run} = useBusy();

  // The steps run in this order so that a rejected request ends the function before the success
  // message and the navigation. The focus test matters because the user may have left during the
  // request, and `goBack` would then close another screen.
  async function send() {
    const {message} = await Actions.cancelOrder({
      order_id: orderId,
      vendor_id: selectedVendor?.id ?? 0,
      reject_reason: reason,
    });
    showSuccess(message);
    // After a booking, this is the filled form, so that the user can book another ride for the same trip.
    if (navigation.isFocused()) goBack();
  }

  return {
    isOpen,
    open: () => setOpen(true),
    close: () => setOpen(false),
    reason,
    setReason,
    busy,
    async submit() {
      // Returning here skips both the request and the closing below, so the sheet stays open for
      // the missing reason.
      if (!reason) {
        const message = `${Strings.PLEASE_ENTER}${Strings.CANCELLATION_REASON.toLocaleLowerCase()}`;
        return showAlert('', message, [{text: Strings.OK}]);
      }
      await run(send);
      setOpen(false);
    },
  };
}

export type RideTracking = ReturnType<typeof useRideTracking>;
