import { Platform } from 'react-native';

import settings from '#settings';
import { ToastrService } from '@/core/app/ToastrService';
import type { Store } from '@/core/models/Store';
import { openOutside } from '@/platform/linking/openOutside';

type Place = Pick<Store, 'latitude' | 'longitude' | 'name'>;

const addresses: Partial<Record<typeof Platform.OS, (position: string, name: string) => string>> = {
  android: (position, name) => `geo:0,0?q=${position}(${name})`,
  ios: (position, name) => `maps:0,0?q=${name}@${position}`,
};

/** Opens the store in the phone's maps app, in a browser on a map website. */
export async function openStoreOnMap({ latitude, longitude, name }: Place) {
  const position = `${latitude},${longitude}`;
  const address = addresses[Platform.OS]?.(position, name) ?? settings.URL_WEB_MAP + encodeURIComponent(position);
  try {
    await openOutside(address);
  } catch {
    // No maps app is installed.
    ToastrService.show('error:unexpected');
  }
}
