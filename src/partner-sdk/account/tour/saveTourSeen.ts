import { isAlone } from '../../config/environments';
import { partnerStorage, tourKey, tourKeyEmbedded } from '../../services/partnerStorage';

/** Remembers on the device that nobody has to be shown around here any more, and then goes on. */
export function saveTourSeen(onKept: () => void) {
  // When it can't be kept, the page stays, and the button can be pressed again.
  partnerStorage.set(isAlone ? tourKey : tourKeyEmbedded, 'true').then(onKept, () => {});
}
