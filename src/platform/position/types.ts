export type Point = {latitude: number; longitude: number};

export type Position = {
  /** Rejects with a readable message if no position is found within `timeout` milliseconds. */
  current(options?: {timeout?: number; maximumAge?: number}): Promise<Point>;
};
