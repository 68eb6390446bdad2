/*
 * Fetches the menu file of a term and puts its banner and tabs in the store; the products are
 * loaded by another saga, so a failure here costs only the banner and the tabs.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { reportHandled } from '@/core/http/reportHandled';
import { SessionEnded } from '@/core/http/SessionEnded';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';

import { fetchS3Failed, fetchS3Success, type SpecialMenu, type updateS3 } from './actions';
import { SpecialProductService } from './SpecialProductService';

const service = new SpecialProductService();

const isTab = (menu: { readonly label?: string }): menu is SpecialMenu => !!menu.label;

/** Loads the banner and the tabs of a term. Most terms have neither, and only show their products. */
export function* loadSpecialMenus({ payload: term }: ReturnType<typeof updateS3>) {
  const isWineStore = (yield* select(selectCurrentRunning)) === ZOVEcomTypeEnum.ADEGA;
  try {
    const file = yield* call(() => service.getS3Menus(term, isWineStore ? ZOVEcomTypeEnum.ADEGA : undefined));
    const menus = (file.menus ?? []).map((menu) => ({ ...menu, submenus: menu.submenus ?? [] }));
    // All or nothing: one menu without a label empties the whole list of tabs, while the banner is
    // still stored.
    yield* put(fetchS3Success(file.bannerImg ?? '', menus.every(isTab) ? menus : []));
  } catch (error) {
    // Rethrown so that an ended session isn't reported or stored as a failure of the tabs.
    if (error instanceof SessionEnded) throw error;
    reportHandled(error, 'tabs of a special');
    yield* put(fetchS3Failed(error));
  }
}
