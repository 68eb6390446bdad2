import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { pushToSearchAdega } from '@/core/navigation/adegaStack';
import { pushToSearch } from '@/core/navigation/ecomStack';

import type { TopBarParams } from '../screen/ScreenParams';
import { ZOVStoreHeaderSearch } from './ZOVStoreHeaderSearch';
import { ZOVStoreHeaderSearchIcon } from './ZOVStoreHeaderSearchIcon';

const buildTopBar = (type: ZOVEcomTypeEnum, openSearch: () => void): TopBarParams => ({
  type,
  hideOnScroll: false,
  title: { component: () => <ZOVStoreHeaderSearch onPress={openSearch} /> },
  rightButtons: [{ component: () => <ZOVStoreHeaderSearchIcon /> }],
});

/** The top bar of the grocery store's screens: it leads to the search. */
export const storeTopBar = buildTopBar(ZOVEcomTypeEnum.STORE, () => pushToSearch());

/** The wine store's. */
export const adegaTopBar = buildTopBar(ZOVEcomTypeEnum.ADEGA, () => pushToSearchAdega());
