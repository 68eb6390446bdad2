/*
 * Reports a press on a banner to analytics and then opens its target, chosen by press type.
 * Special lists, products and categories go through store actions or the category search, and
 * anything else counts as an address. The wine store has its own way to open special lists and
 * categories.
 */
import { useCallback } from 'react';

import { BannerAnalytics } from '@/analytics/events/BannerAnalytics';
import { BannerPressTypeEnum } from '@/core/enums/BannerPressTypeEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { pushToBrowser, pushToWebView } from '@/core/navigation/openPage';
import { searchStoreProductById } from '@/core/shop/requests';
import { useAppDispatch } from '@/core/state';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';
import { useCategorySearch } from '@/features/catalogue/search/useCategorySearch';
import { fetchS3, fetchS3Adega } from '@/features/catalogue/specialProduct/actions';

import type { CmsBannerEntry } from '../../cms/CmsPage';
import type { BannersGroupData } from './BannersGroupData';

const { BANNER_PRESS_SPECIAL, BANNER_PRESS_PRODUCT, BANNER_PRESS_CATEGORY } = BannerPressTypeEnum;
const noGroup: BannersGroupData = {};

/** Returns the press handler for banners of a content page. */
export function useBannerPressCMS() {
  const dispatch = useAppDispatch();
  const searchCategory = useCategorySearch();

  // The handler keeps its identity until `dispatch` or `searchCategory` changes.
  return useCallback(
    ({ name = '', image }: CmsBannerEntry, { showcaseName, showcaseType, department } = noGroup) => {
      const { type, value = '', link = '', target } = image?.buyOnline ?? {};
      const analyticsShowcaseData = { banner_click: true, bannerName: name, showcaseName, showcaseType };
      // Sent before the type is looked at, so presses of every type are counted.
      BannerAnalytics.bannerClick({ bannerName: name, appOrigin: undefined });

      if (type === BANNER_PRESS_SPECIAL) {
        const open = department === ZOVEcomTypeEnum.ADEGA ? fetchS3Adega : fetchS3;
        dispatch(open({ category: value, bannerName: name, analyticsShowcaseData }));
      } else if (type === BANNER_PRESS_PRODUCT) {
        // Values are text, so "8071" becomes the number 8071.
        dispatch(searchStoreProductById({ productId: Number(value), analyticsShowcaseData }));
      } else if (type === BANNER_PRESS_CATEGORY && department === ZOVEcomTypeEnum.ADEGA) {
        // The wine store has no lists by category.
        searchCategory(value.split('/').at(-1) ?? '', analyticsShowcaseData);
      } else if (type === BANNER_PRESS_CATEGORY) {
        // Must precede the fetch, so that it clears the former list and not anything the new load
        // has stored.
        dispatch(cleanPagedProductsData());
        dispatch(fetchPagedProducts({ categoryLink: `/${value}`, analyticsShowcaseData }));
      } else {
        // `value` wins over `link`, which counts only when `value` is empty.
        const address = value || link;
        // Only "_self" stays in the app; a missing target opens the browser.
        if (target === '_self') pushToWebView(address);
        else void pushToBrowser(address);
      }
    },
    [dispatch, searchCategory],
  );
}
