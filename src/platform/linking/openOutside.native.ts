import { Linking } from 'react-native';

// `canOpenURL` would return false for most: phones hide from an app which others are installed, but open them all the
// same.
export const openOutside = (address: string) =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
