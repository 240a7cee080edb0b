import type {Numeric} from '@/domain/flag';
import type {RevenueData} from '@/domain/order/store';

/** A value is undefined if the back end sent none for the date. */
export type RevenuePoint = {label: string; revenue?: number; sales?: number};

const toValue = (value: Numeric | null | undefined) =>
  value === null || !Number.isFinite(Number(value)) ? undefined : Number(value);

/** The dates may be an object with numeric keys: `normaliseLists` changes only lists of records. */
export const revenuePoints = (data: RevenueData | null | undefined): RevenuePoint[] =>
  Object.entries(data?.dates ?? []).map(([i, label]) => ({
    label: String(label ?? ''),
    revenue: toValue(data?.revenue?.[Number(i)]),
    sales: toValue(data?.sales?.[Number(i)]),
  }));

const MAX_STEPS = 5;

/** Returns round values, at least `minStep` apart, that cover zero and all of `values`. */
export function axisTicks(values: readonly number[], minStep: number): number[] {
  const [low, high] = [Math.min(0, ...values), Math.max(minStep, ...values)];
  const roughStep = Math.max(minStep, (high - low) / MAX_STEPS);
  const magnitude = 10 ** Math.floor(Math.log10(roughStep));
  const step = magnitude * ([1, 2, 5].find(factor => factor * magnitude >= roughStep) ?? 10);
  const first = Math.floor(low / step);
  return Array.from({length: Math.ceil(high / step) - first + 1}, (_, i) => (first + i) * step);
}
