import { currentPosition, type Position } from '@/platform/location/currentPosition';

/** What this app's platform has of the objects that the programme takes; it does without the others. */
export const objects = {
  Geolocation: {
    getCurrentPosition(
      take: (position: Position) => void,
      fail: (error: unknown) => void,
      options: { timeout: number },
    ) {
      currentPosition({ enableHighAccuracy: false, maximumAge: 0, ...options }).then(take, fail);
    },
  },
};
