export type Point = {latitude: number; longitude: number};

export type Position = {
  /** Rejects if no position is found within `timeout` milliseconds. */
  current(options?: {timeout?: number; maximumAge?: number}): Promise<Point>;
  /** Asks the device's own geocoder, which needs no API key. Undefined if it finds no address there. */
  addressAt(point: Point): Promise<string | undefined>;
};
