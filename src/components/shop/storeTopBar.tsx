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

/** Top bar of the grocery store's screens, with a search field. */
export const storeTopBar = buildTopBar(ZOVEcomTypeEnum.STORE, () => pushToSearch());

/** Top bar of the wine store's screens. */
export const adegaTopBar = buildTopBar(ZOVEcomTypeEnum.ADEGA, () => pushToSearchAdega());
