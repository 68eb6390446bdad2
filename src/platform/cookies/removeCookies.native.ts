/*
 * Takes no names, because the native call clears every cookie at once.
 */
import { Networking } from 'react-native';

export const removeCookies = () => Networking.clearCookies(() => {});
