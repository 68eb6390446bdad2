import type { TopBarParams } from '@/components/screen/ScreenParams';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { pushToSearch } from '@/core/navigation/ecomStack';

import { ZOVStoreHeaderSearch } from './ZOVStoreHeaderSearch';
import { ZOVStoreHeaderSearchIcon } from './ZOVStoreHeaderSearchIcon';

/** The top bar of the grocery store's screens: it leads to the search. */
export const storeTopBar: TopBarParams = {
  type: ZOVEcomTypeEnum.STORE,
  hideOnScroll: false,
  title: { component: () => <ZOVStoreHeaderSearch onPress={() => pushToSearch()} /> },
  rightButtons: [{ component: () => <ZOVStoreHeaderSearchIcon /> }],
};
