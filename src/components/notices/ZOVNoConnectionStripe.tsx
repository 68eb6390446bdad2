import { useEffect, useState } from 'react';

import { NetInfoService } from '@/core/device/NetInfoService';
import { emitter } from '@/core/emitter';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';

import { ZOVErrorStripe } from './ZOVErrorStripe';

/** Shown while the phone is offline, until it is pressed. */
export function ZOVNoConnectionStripe() {
  const [isOffline, setIsOffline] = useState(false);

  useEffect(() => {
    let isShown = true;
    const notify = (isConnected: boolean) => isShown && setIsOffline(!isConnected);
    const stopListening = emitter.on(
      NetInfoService.EVENTS.SHOW_WARNING,
      ({ isConnected }: { readonly isConnected: boolean }) => notify(isConnected),
    );
    void isConnectedNow().then(notify, () => {});
    return () => {
      isShown = false;
      stopListening();
    };
  }, []);

  return (
    <ZOVErrorStripe
      isVisible={isOffline}
      hideStripe={() => setIsOffline(false)}
      icon="no-connection"
      text="no-connection-stripe:text"
    />
  );
}

let running: Promise<boolean> | undefined;

/**
 * Resolves to whether the phone is online; if the phone can't tell, to the last known state. Simultaneous calls share
 * one request.
 */
function isConnectedNow() {
  running ??= new Promise<boolean>((resolve, reject) => {
    NetInfoService.fetch(
      ({ isConnected }) => resolve(isConnected),
      () => StorageService.getString(ZOVStorageEnum.NO_CONNECTION).then((warning) => resolve(!warning), reject),
    );
  }).finally(() => {
    running = undefined;
  });
  return running;
}
