import { Linking } from 'react-native';

export const canOpenOutside = (address: string) => Linking.canOpenURL(address);

export async function openOutside(address: string) {
  await Linking.openURL(address);
  return true;
}
