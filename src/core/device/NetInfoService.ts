/*
 * Passes network changes on to a listener and answers single queries about the network state. A
 * caller that gives no listener gets `notifyApp`, which broadcasts the state through the emitter
 * and keeps a stored marker for as long as the phone is offline.
 */
import { emitter } from '@/core/emitter';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';
import { type NetworkState, networkState, onNetworkChange } from '@/platform/network/network';

const SHOW_WARNING = 'NET_INFO.SHOW_WARNING';

let unsubscribe: (() => void) | undefined;

/**
 * Emits for online states too, so receivers must look at `isConnected`. The storage calls aren't
 * awaited.
 */
function notifyApp(state: NetworkState) {
  emitter.emit(SHOW_WARNING, state);
  if (state.isConnected) void StorageService.remove(ZOVStorageEnum.NO_CONNECTION);
  else void StorageService.setString(ZOVStorageEnum.NO_CONNECTION, SHOW_WARNING);
}

/** Reports whether the phone is online. Holds a single subscription, which `unsubscribe` ends. */
export class NetInfoService {
  static readonly EVENTS = { SHOW_WARNING } as const;
  static readonly NET_INFO_TYPE = {
    CELLULAR: 'cellular',
    WIFI: 'wifi',
    BLUETOOH: 'bluetooth',
    ETHERNET: 'ethernet',
    WIMAX: 'wimax',
    VPN: 'vpn',
    ALL: '',
  } as const;

  static connectionListen(listener: (state: NetworkState) => void = notifyApp) {
    unsubscribe = onNetworkChange(listener);
  }

  /**
   * Clearing the variable makes a repeated call do nothing.
   */
  static unsubscribe() {
    unsubscribe?.();
    unsubscribe = undefined;
  }

  /**
   * Without `onError`, a failed query is dropped silently.
   */
  static fetch(onState: (state: NetworkState) => void, onError?: (error: unknown) => void, kind: string = '') {
    networkState(kind).then(onState, (error: unknown) => onError?.(error));
  }
}
