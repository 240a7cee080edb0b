import {isSet} from '@/domain/flag';
import type {BookingAnswer, VehicleOption} from './records';

export const vehicleTitle = (vehicle: VehicleOption) => vehicle.translation?.[0]?.title ?? '';

export const vehicleImage = (vehicle: VehicleOption) => vehicle.media?.[0]?.image?.path;

/** The back end lists a taxi that it cannot offer for this route with a price of 0. */
export const isAvailable = (vehicle: VehicleOption) => Number(vehicle.variant?.[0]?.price) > 0;

type Question = BookingAnswer & {isRequired: boolean};

/** Pairs the vehicle's questions with the answers typed so far, which are indexed by position. */
export const questionsOf = (
  vehicle: VehicleOption | undefined,
  answers: Readonly<Record<number, string>> = {},
): Question[] =>
  (vehicle?.product_faq ?? []).map((faq, i) => ({
    question: faq.translations?.[0]?.name ?? '',
    answer: answers[i] ?? '',
    isRequired: isSet(faq.is_required),
  }));

export const isUnanswered = ({isRequired, answer}: Question) => isRequired && answer === '';
