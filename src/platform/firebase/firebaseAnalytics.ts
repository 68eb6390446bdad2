import { sendToVendor } from '../vendors/sendToVendor';

export const firebaseAnalytics = {
  logEvent(name: string, parameters: object) {
    sendToVendor('firebase', name, parameters);
  },
};
