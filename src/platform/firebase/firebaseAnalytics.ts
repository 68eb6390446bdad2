/*
 * Passes analytics calls to `sendToVendor` under the name `firebase`; screen views and user data
 * take the same way as events, told apart by the second argument.
 */
import { sendToVendor } from '../vendors/sendToVendor';

export const firebaseAnalytics = {
  logEvent(name: string, parameters: object) {
    sendToVendor('firebase', name, parameters);
  },
  logScreenView(parameters: { readonly screen_name: string; readonly screen_class: string }) {
    sendToVendor('firebase', 'screen_view', parameters);
  },
  setUserId(id: string) {
    sendToVendor('firebase', 'setUserId', { id });
  },
  setUserProperty(name: string, value: string) {
    sendToVendor('firebase', 'setUserProperty', { name, value });
  },
};
