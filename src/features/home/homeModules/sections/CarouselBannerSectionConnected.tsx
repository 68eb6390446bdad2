/*
 * Connects the home carousel to the store: it requests the banners of one group, passes them on
 * with their loading flag, and turns a pressed banner into the shape that `useBannerPress` takes.
 */
import { useCallback, useEffect } from 'react';

import { ZOVCarouselBanner } from '@/components/lists/ZOVCarouselBanner';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchHomeCarouselBanners } from '@/features/promotions/banners/actions';
import type { CatalogBanner } from '@/features/promotions/banners/BannerService';
import {
  selectHomeCarouselBanners,
  selectIsFetchingHomeCarousel,
  selectServingStoreId,
} from '@/features/promotions/banners/selectors';
import { useBannerPress } from '@/features/promotions/banners/useBannerPress';

interface CarouselBannerSectionProps {
  groupId: string;
  transitionSeconds: number;
}

/** Banners of the customer's store. */
export function CarouselBannerSectionConnected({ groupId, transitionSeconds }: CarouselBannerSectionProps) {
  const banners = useAppSelector(selectHomeCarouselBanners);
  const isLoading = useAppSelector(selectIsFetchingHomeCarousel);
  const storeId = useAppSelector(selectServingStoreId);
  const dispatch = useAppDispatch();
  const press = useBannerPress();

  useEffect(() => {
    // `storeId` isn't an argument, yet it must stay in the dependencies: a change of store has to
    // request the banners again.
    dispatch(fetchHomeCarouselBanners(groupId));
  }, [dispatch, groupId, storeId]);

  const open = useCallback(
    ({ name, image }: CatalogBanner) => {
      // Splits `link` off so that it travels as `url`, and keeps the other fields as they are. A
      // banner named "A" without `buyOnline` gives `{ description: 'A', url: null }`. The order of
      // the spreads matters: a `description` inside `target` replaces the name, and `url` is set
      // last.
      const { link, ...target } = image?.buyOnline ?? {};
      press({ ...(name && { description: name }), ...target, url: link ?? null }, ZOVAppProductEnum.FIDELITY);
    },
    [press],
  );
  return <ZOVCarouselBanner data={banners} loading={isLoading} transitionSeconds={transitionSeconds} onPress={open} />;
}
