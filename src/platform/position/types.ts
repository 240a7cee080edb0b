export type Point = {latitude: number; longitude: number};

export type Position = {
  /** Fails with a sentence when the phone finds no place within `timeout`. */
  current(options?: {timeout?: number; maximumAge?: number}): Promise<Point>;
};
