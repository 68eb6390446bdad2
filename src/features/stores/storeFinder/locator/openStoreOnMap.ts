import { Platform } from 'react-native';

import settings from '#settings';
import { ToastrService } from '@/components/popups/ToastrService';
import type { Store } from '@/models/Store';
import { openOutside } from '@/platform/linking/openOutside';

type Place = Pick<Store, 'latitude' | 'longitude' | 'name'>;

const addresses: Partial<Record<typeof Platform.OS, (position: string, name: string) => string>> = {
  android: (position, name) => `geo:0,0?q=${position}(${name})`,
  ios: (position, name) => `maps:0,0?q=${name}@${position}`,
};

/** Hands the store over to the phone's maps; in a browser to a map on the web. */
export async function openStoreOnMap({ latitude, longitude, name }: Place) {
  const position = `${latitude},${longitude}`;
  const address = addresses[Platform.OS]?.(position, name) ?? settings.URL_WEB_MAP + encodeURIComponent(position);
  try {
    await openOutside(address);
  } catch {
    // There is no app for maps.
    ToastrService.show('error:unexpected');
  }
}
