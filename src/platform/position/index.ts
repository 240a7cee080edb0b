import * as Location from 'expo-location';
import type {Position} from './types';

const late = (ms: number) =>
  new Promise<never>((_, reject) => setTimeout(() => reject(new Error('Location request timed out')), ms));

export const position: Position = {
  async current({timeout = 15000, maximumAge = 10000} = {}) {
    const recent = await Location.getLastKnownPositionAsync({maxAge: maximumAge});
    const found =
      recent ??
      (await Promise.race([
        Location.getCurrentPositionAsync({accuracy: Location.Accuracy.High}),
        late(timeout),
      ]));
    return {latitude: found.coords.latitude, longitude: found.coords.longitude};
  },
};
