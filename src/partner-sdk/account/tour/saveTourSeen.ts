import { isStandalone } from '../../config/environments';
import { partnerStorage, tourKey, tourKeyEmbedded } from '../../services/partnerStorage';

/** Saves on the device that the tour was seen, then calls `onKept`. */
export function saveTourSeen(onKept: () => void) {
  // If saving fails, the page stays open for another press.
  partnerStorage.set(isStandalone ? tourKey : tourKeyEmbedded, 'true').then(onKept, () => {});
}
