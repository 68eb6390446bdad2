import * as Location from 'expo-location';

import type { Position, PositionOptions } from './currentPosition';
import { PositionError } from './PositionError';

async function locate({ enableHighAccuracy, maximumAge }: PositionOptions): Promise<Position> {
  const { granted } = await Location.getForegroundPermissionsAsync();
  if (!granted) throw new PositionError(PositionError.REFUSED);
  const known = maximumAge > 0 ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  if (known) return known;
  if (!(await Location.hasServicesEnabledAsync())) throw new PositionError(PositionError.UNAVAILABLE);
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  // Prevents the system's dialog that offers to turn location services on.
  return Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false });
}

export async function currentPosition(options: PositionOptions) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeOut = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new PositionError(PositionError.TIMED_OUT)), options.timeout);
  });
  try {
    return await Promise.race([locate(options), timeOut]);
  } finally {
    clearTimeout(timer);
  }
}
