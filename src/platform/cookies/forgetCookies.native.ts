/*
 * Clears the app's whole cookie store; the callback ignores the outcome.
 */
import { Networking } from 'react-native';

export const forgetCookies = () => Networking.clearCookies(() => {});
