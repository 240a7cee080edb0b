import * as Location from 'expo-location';
import type {Position} from './types';

function rejectAfter<Result>(ms: number, promise: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Location request timed out')), ms);
  });
  return Promise.race([promise, timeout]).finally(() => clearTimeout(timer));
}

export const position: Position = {
  async current({timeout = 15000, maximumAge = 10000} = {}) {
    const cached = await Location.getLastKnownPositionAsync({maxAge: maximumAge});
    const {coords} =
      cached ??
      (await rejectAfter(timeout, Location.getCurrentPositionAsync({accuracy: Location.Accuracy.High})));
    return {latitude: coords.latitude, longitude: coords.longitude};
  },
};
