import { Linking } from 'react-native';

// `canOpenURL` would return false for most: phones hide from an app which others are installed, but open them all the
// same.
export async function openOutside(address: string) {
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
