/*
 * Loads the first best sellers when the using component mounts and offers a shortcut to their full
 * list. The result starts as an empty array and gains its single entry when the selector reports
 * best sellers in the state, so callers can spread it without a check.
 */
import { useEffect, useMemo } from 'react';

import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { pushToProductsListBestSeller } from '@/core/navigation/sameHourStack';
import { type ShortcutConfig, shortcutShowcase } from '@/core/shop/shortcut';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { loadBestSellers } from '@/features/catalogue/bestSellers/actions';
import { selectHasBestSellers } from '@/features/catalogue/bestSellers/selectors';

const FIRST_PAGE_SIZE = 12;
const showcase = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_BEST_SELLER);

/** Returns the shortcut to the best sellers, once they have loaded. */
export function useDepartamentBestSellerButton() {
  const dispatch = useAppDispatch();
  const hasBestSellers = useAppSelector(selectHasBestSellers);
  // Depends on dispatch alone, which stays the same for a store, so the load belongs to mounting
  // and isn't repeated when the list turns out empty.
  useEffect(() => void dispatch(loadBestSellers('', undefined, FIRST_PAGE_SIZE)), [dispatch]);

  const bestSellersBtnConfigs = useMemo<readonly ShortcutConfig[]>(
    () =>
      hasBestSellers
        ? [
            {
              iconName: 'trophy',
              title: 'filter:text:sort:desc-sold',
              buttonColor: '$darkTangerine',
              onPress: () => pushToProductsListBestSeller({ analyticsShowcaseData: showcase }),
            },
          ]
        : [],
    [hasBestSellers],
  );
  return { bestSellersBtnConfigs };
}
