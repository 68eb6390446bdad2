import { all, call, put, takeLatest } from 'typed-redux-saga';

import settings from '#settings';
import { reportHandled } from '@/core/http/reportHandled';
import { SessionEnded } from '@/core/http/SessionEnded';
import { Banner } from '@/core/models/Banner';
import { guarded } from '@/core/saga';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import {
  ACTION_FETCH_COZIVO_BANNERS,
  ACTION_FETCH_HIGHLIGHTS_ADEGA,
  ACTION_FETCH_SAME_HOUR_BANNERS,
} from '@/core/shop/requests';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { CREATE_SUCCESS, SELECT_SUCCESS } from '@/features/checkout/cart/actions';
import { BannerService, type CatalogBanner } from '@/features/promotions/banners/BannerService';

import {
  ACTION_FETCH_BLOCK_ADEGA,
  ACTION_FETCH_DIFFS_ADEGA,
  type CatalogBannerEntry,
  fetchAdegaBlockBannersFailed,
  fetchAdegaBlockBannersSuccess,
  fetchAdegaDiffsBannersFailed,
  fetchAdegaDiffsBannersSuccess,
  fetchAdegaHighlightBannersFailed,
  fetchAdegaHighlightBannersSuccess,
  fetchCozivoBannersSuccess,
  fetchSameHourBannersSuccess,
  loadBannersFailed,
  loadBannersSuccess,
} from './actions';

const service = new BannerService();
const ADEGA_HOME = 'adega-home';
const ADEGA_BLOCKS = ['adega-bloco-esquerda-01', 'adega-bloco-direita-01'];

function* selectStore() {
  return (yield* select(selectSalesStoreId)) ?? settings.STORE_ID;
}

const toBanners = (records: readonly object[] | undefined) => (records ?? []).map((record) => new Banner(record));

function* loadCarousel() {
  if (checkIsDepartment(yield* select(selectCurrentRunning))) return;
  const storeId = yield* call(selectStore);
  const { content } = yield* call([service, service.getBanners], storeId);
  yield* put(loadBannersSuccess(toBanners(content)));
}

function* loadAdegaHighlights() {
  const storeId = yield* call(selectStore);
  const { content } = yield* call([service, service.getAdegaBanners], 'adega-home-app', 'carousel-home', storeId);
  yield* put(fetchAdegaHighlightBannersSuccess(toBanners(content)));
}

function* loadAdegaBlocks() {
  const storeId = yield* call(selectStore);
  const answers = yield* all(
    ADEGA_BLOCKS.map((group) => call([service, service.getAdegaBanners], ADEGA_HOME, group, storeId)),
  );
  yield* put(fetchAdegaBlockBannersSuccess(answers.flatMap(({ content }) => toBanners(content?.slice(0, 1)))));
}

function* loadAdegaDiffs() {
  const storeId = yield* call(selectStore);
  const { content } = yield* call([service, service.getAdegaBanners], ADEGA_HOME, 'bannerDiferenciais', storeId);
  yield* put(fetchAdegaDiffsBannersSuccess(content ?? []));
}

const toEntry = ({ name, accessibilityText, image }: CatalogBanner): CatalogBannerEntry => ({
  name,
  accessibilityText,
  ...(image?.mobile as object | undefined),
});

/** Returns an empty list if a group fails to load, so that the other group still appears. */
async function getGroup(groupId: string, storeId: string | number): Promise<readonly CatalogBannerEntry[]> {
  try {
    const { results } = await service.getCatalogBanners({ groupId, storeId });
    return (results ?? []).map(toEntry);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    reportHandled(error, 'banner group');
    return [];
  }
}

const loadDepartmentBanners = (
  superGroup: string,
  slideGroup: string,
  succeeded: typeof fetchSameHourBannersSuccess | typeof fetchCozivoBannersSuccess,
) =>
  function* loadGroups() {
    const storeId = yield* call(selectStore);
    const banners = yield* all({
      superBanners: call(getGroup, superGroup, storeId),
      slideBanners: call(getGroup, slideGroup, storeId),
    });
    yield* put(succeeded(banners));
  };

const loaders = {
  [ACTION_FETCH_SAME_HOUR_BANNERS]: loadDepartmentBanners(
    settings.SAME_HOUR_SUPER_BANNER_GROUP_ID,
    settings.SAME_HOUR_SLIDE_BANNER_GROUP_ID,
    fetchSameHourBannersSuccess,
  ),
  [ACTION_FETCH_COZIVO_BANNERS]: loadDepartmentBanners(
    settings.COZIVO_SUPER_BANNER_GROUP_ID,
    settings.COZIVO_SLIDE_BANNER_GROUP_ID,
    fetchCozivoBannersSuccess,
  ),
};
const loadOfDepartment = ({ type }: { readonly type: keyof typeof loaders }) => loaders[type]();

export function* bannerSaga() {
  yield* takeLatest([CREATE_SUCCESS, SELECT_SUCCESS], guarded(loadCarousel, loadBannersFailed));
  yield* takeLatest(ACTION_FETCH_HIGHLIGHTS_ADEGA, guarded(loadAdegaHighlights, fetchAdegaHighlightBannersFailed));
  yield* takeLatest(ACTION_FETCH_BLOCK_ADEGA, guarded(loadAdegaBlocks, fetchAdegaBlockBannersFailed));
  yield* takeLatest(ACTION_FETCH_DIFFS_ADEGA, guarded(loadAdegaDiffs, fetchAdegaDiffsBannersFailed));
  // Both stores share a slice: a late response for one must not replace the banners of the other.
  yield* takeLatest([ACTION_FETCH_SAME_HOUR_BANNERS, ACTION_FETCH_COZIVO_BANNERS], guarded(loadOfDepartment));
}
