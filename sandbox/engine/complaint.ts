/** Something that the app must never send. It is answered with 422 and kept, so that a test can demand that there are none. */
export class Complaint extends Error {
  override name = 'Complaint';
}

export type Reported = {method: string; path: string; why: string};
