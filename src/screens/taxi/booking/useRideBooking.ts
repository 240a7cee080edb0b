/*
 * Keeps the state of a ride booking between its two steps, choosing a vehicle and paying.
 * confirmVehicle moves on to payment and opens the form, whose drafts live here and so survive
 * closing it. bookRide stops at an unanswered question; otherwise it hands getFields to the shared
 * model, which gets the draft and the photo references from it as request fields.
 */
import {useState} from 'react';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import {toPoint} from '@/domain/booking/stops';
import {isAvailable, isUnanswered, questionsOf} from '@/domain/booking/vehicle';
import {Strings} from '@/languages/strings';
import {useSystemBack} from '@/models/booking/useSystemBack';
import {useVehicleBooking, type BookingOptions} from '@/models/booking/useVehicleBooking';
import {useDirections} from '@/models/places/useDirections';
import {openRoute} from '@/routing/navigate';
import {showAlert} from '@/utils/feedback/dialogs';
import {useRidePhotos} from './useRidePhotos';

const OPTIONS: BookingOptions = {
  kind: 'ride',
  listsByCategory: true,
  fareBasis: 'tagsPrice',
  offersRoute: 'OFFERS2',
  offersFlags: {isTaxi: true},
};

/** A ride's booking: the shared model, plus its two steps and the draft of answers, instruction and photos. */
export function useRideBooking(params: CabBookingParams) {
  const booking = useVehicleBooking(params, OPTIONS);
  const {vehicle} = booking;
  const route = useDirections(params.location.map(toPoint));
  const photos = useRidePhotos();
  const [chosenStep, setStep] = useState<'vehicle' | 'payment'>('vehicle');
  // Payment needs a vehicle: while none is selected the step falls back to 'vehicle', even if
  // 'payment' was chosen before.
  const step = vehicle ? chosenStep : 'vehicle';
  const backToVehicles = () => booking.stepBack(() => setStep('vehicle'));
  // In the vehicle step no handler is passed, so this hook takes over the system back button just
  // for payment.
  useSystemBack(step === 'payment' ? backToVehicles : undefined);
  const [isFormOpen, setFormOpen] = useState(false);
  const [instruction, setInstruction] = useState('');
  const [hasSubmitted, setSubmitted] = useState(false);
  // Keyed by vehicle id, then by question index, as in {206: {0: 'Two bags'}}. Switching to
  // another vehicle and back therefore keeps the answers, and the same index in two vehicles does
  // not clash.
  const [answersByVehicle, setAnswers] = useState<Record<number, Record<number, string>>>({});
  const questions = questionsOf(vehicle, vehicle && answersByVehicle[vehicle.id]);
  const {selectedMethod} = params;
  const openForm = () => setFormOpen(true);

  async function getFields() {
    const references = await photos.getReferences();
    // Without references there are no fields to return; the form opens again so that the user gets
    // back to the photos. An empty list is truthy and passes.
    if (!references) return void openForm();
    return {
      task_description: instruction,
      payment_option_id: selectedMethod?.id,
      images_array: references,
      user_product_order_form: questions.map(({question, answer}) => ({question, answer})),
    };
  }

  const canConfirm = vehicle !== undefined && isAvailable(vehicle);
  return {
    ...booking,
    route,
    step,
    selectedMethod,
    canConfirm,
    confirmVehicle() {
      if (!canConfirm) return;
      setStep('payment');
      openForm();
    },
    backToVehicles,
    chooseMethod: () => openRoute('paymentoptions'),
    bookRide() {
      if (!questions.some(isUnanswered)) return void booking.book(selectedMethod, getFields);
      showAlert('', Strings.PLEASEFILDALLREQUIREDFIELDS, [{text: Strings.OK, onPress: openForm}]);
    },
    form: {
      isOpen: isFormOpen && step === 'payment', // an upload may fail after going back
      open: openForm,
      close: () => setFormOpen(false),
      questions,
      answer(index: number, text: string) {
        if (vehicle) setAnswers(all => ({...all, [vehicle.id]: {...all[vehicle.id], [index]: text}}));
      },
      instruction,
      setInstruction,
      isInstructionMissing: hasSubmitted && !instruction,
      photos,
      submit() {
        if (questions.some(isUnanswered)) return showAlert('', Strings.PLEASEFILDALL, [{text: Strings.OK}]);
        // Set before the instruction is looked at: an empty one leaves the form open, and this
        // flag makes isInstructionMissing true. It stays set, so clearing the text later shows the
        // hint again.
        setSubmitted(true);
        if (instruction) setFormOpen(false);
      },
    },
  };
}

export type RideBooking = ReturnType<typeof useRideBooking>;
