import * as Network from 'expo-network';

import type { NetworkState } from './network';

const read = ({ type, isConnected }: Network.NetworkState): NetworkState => ({
  type: String(type ?? 'unknown').toLowerCase(),
  isConnected: isConnected ?? true,
  details: null,
});

export const networkState = async () => read(await Network.getNetworkStateAsync());

export function onNetworkChange(listener: (state: NetworkState) => void) {
  const subscription = Network.addNetworkStateListener((state) => listener(read(state)));
  void networkState().then(listener, () => {});
  return () => subscription.remove();
}
