import type {Numeric} from '@/domain/flag';
import {createChannel} from '@/utils/feedback/channel';

/** An order whose receipt is wanted. */
export type PrintJob = {id: Numeric};

/** Receipts on their way to the printer, in order. */
export const printJobs = createChannel<PrintJob>();

export const StartPrinting = (job: PrintJob) => printJobs.send(job);
