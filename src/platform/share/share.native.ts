/*
 * Shares text through React Native. A dismissed sheet resolves too, so only a rejection gives
 * false.
 */
import { Share } from 'react-native';

export const share = (message: string) =>
  Share.share({ message }).then(
    () => true,
    () => false,
  );
