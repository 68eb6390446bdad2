import * as Network from 'expo-network';

import type { NetworkState } from './network';

const read = ({ type, isConnected }: Network.NetworkState): NetworkState => ({
  type: String(type ?? 'unknown').toLowerCase(),
  isConnected: isConnected ?? true,
  details: null,
});

const NO_ADDRESS = '0.0.0.0';
export const ipAddress = () => Network.getIpAddressAsync().catch(() => NO_ADDRESS);

/** Returns the Wi-Fi connection with its name, which phones only reveal to apps with the location permission. */
async function wifiState(): Promise<NetworkState> {
  const { configure, fetch } = await import('@react-native-community/netinfo');
  // Disables the library's requests to a vendor's server, which test whether the internet is reachable.
  configure({ shouldFetchWiFiSSID: true, reachabilityShouldRun: () => false });
  const { type, isConnected, details } = await fetch('wifi');
  const { ssid } = (details ?? {}) as { readonly ssid?: string | null };
  return { type, isConnected: isConnected ?? true, details: ssid ? { ssid } : null };
}

export const networkState = async (kind?: string) =>
  kind === 'wifi' ? wifiState() : read(await Network.getNetworkStateAsync());

export function onNetworkChange(listener: (state: NetworkState) => void) {
  const subscription = Network.addNetworkStateListener((state) => listener(read(state)));
  void networkState().then(listener, () => {});
  return () => subscription.remove();
}
