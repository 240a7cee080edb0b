import * as Location from 'expo-location';
import type {Position} from './types';

function soon<Result>(ms: number, work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Location request timed out')), ms);
  });
  return Promise.race([work, late]).finally(() => clearTimeout(timer));
}

export const position: Position = {
  async current({timeout = 15000, maximumAge = 10000} = {}) {
    const recent = await Location.getLastKnownPositionAsync({maxAge: maximumAge});
    const {coords} =
      recent ?? (await soon(timeout, Location.getCurrentPositionAsync({accuracy: Location.Accuracy.High})));
    return {latitude: coords.latitude, longitude: coords.longitude};
  },
};
