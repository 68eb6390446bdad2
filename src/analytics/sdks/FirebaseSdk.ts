import { firebaseAnalytics } from '@/platform/firebase/firebaseAnalytics';

import { openScreenMapper } from '../mappers/openScreenMapper';
import type { Tracked } from './createSdkDispatcher';

export const FirebaseSdk = {
  openScreen: ({ event, payload, sections = [] }: Tracked<'open_screen'>) => {
    firebaseAnalytics.logEvent(event, {
      ...openScreenMapper(payload, '-screenName -sections -previousScreenName -searchResult'),
      ...Object.fromEntries(sections.map((name, i) => [`secao_nivel0${i + 1}`, name])),
    });
  },
  defaultHandler: ({ event, payload }: Tracked) => firebaseAnalytics.logEvent(event, payload),
};
