import { Linking } from 'react-native';

export const getInitialLink = () => Linking.getInitialURL();

export function onLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
