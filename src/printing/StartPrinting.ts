import type {Numeric} from '@/domain/flag';
import {createChannel} from '@/utils/feedback/channel';

/** The order to print a receipt for. */
export type PrintJob = {id: Numeric};

/** The queue of receipts to print. */
export const printJobs = createChannel<PrintJob>();

export const StartPrinting = (job: PrintJob) => printJobs.send(job);
