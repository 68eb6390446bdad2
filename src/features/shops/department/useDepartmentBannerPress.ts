/*
 * Turns a banner's link into an action by looking for the word "categoria" or "produto" in it. A
 * category takes precedence when both occur, and a link with neither, or no link at all, does
 * nothing.
 */
import { useCallback } from 'react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { pushToCozivoOrdersCategoryList } from '@/core/navigation/cozivoOrdersStack';
import { searchStoreProductById } from '@/core/shop/requests';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';

/** Returns the press handler for a banner on a shop's home, which opens a category or a product. */
export function useDepartmentBannerPress() {
  const dispatch = useAppDispatch();
  const running = useAppSelector(selectCurrentRunning);

  return useCallback(
    ({ link }: { readonly link?: string | null }) => {
      // For "/categoria/bebidas/vinhos" this leaves "/bebidas/vinhos". Without the word, the
      // second part is undefined.
      const [, categoryLink] = link?.split('categoria') ?? [];
      const [, product] = link?.split('produto') ?? [];
      if (categoryLink !== undefined) {
        // The leading slash yields an empty first part: "/bebidas" splits into 2 parts and is a
        // top category, "/bebidas/vinhos" splits into 3 and isn't.
        const isTopCategory = categoryLink.split('/').length <= 2;
        if (!isTopCategory) {
          dispatch(cleanPagedProductsData());
          dispatch(fetchPagedProducts({ categoryLink }));
        } else if (running === ZOVEcomTypeEnum.COZIVO_ORDERS) {
          pushToCozivoOrdersCategoryList({ initialCategoryUiLink: categoryLink });
        }
      } else if (product !== undefined) {
        // "/produto/123/nome" gives 123. A missing or non-numeric id becomes NaN, which the next
        // line skips along with 0.
        const productId = Number(product.split('/')[1]);
        if (productId) dispatch(searchStoreProductById({ productId }));
      }
    },
    [dispatch, running],
  );
}
