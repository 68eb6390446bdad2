/*
 * Manages the offers of the running shop for as long as a home is mounted: clears them at the
 * start and at the end, and loads the first page when the home has the focus and none are present.
 * The shortcut follows from the state, so it appears when offers arrive and disappears when they
 * are cleared.
 */
import { useEffect, useMemo } from 'react';

import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { type ShortcutConfig, shortcutShowcase } from '@/core/shop/shortcut';
import { useDepartmentActions } from '@/core/shop/useDepartmentActions';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cleanData, loadOffers } from '@/features/catalogue/offers/actions';
import { selectHasOffers } from '@/features/catalogue/offers/selectors';

const FIRST_PAGE_SIZE = 12;
const showcase = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_OFFER_NAME);

type Look = Pick<ShortcutConfig, 'iconName' | 'title'>;
/**
 * A shop without an entry gets no shortcut, even if it has offers.
 */
const looks: Partial<Record<ZOVEcomTypeEnum, Look>> = {
  [ZOVEcomTypeEnum.SAME_HOUR]: { iconName: 'discount', title: 'home:promotions' },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: { iconName: 'percent', title: 'actionbuttonsection:offer' },
};

/** Returns the shortcut to a shop's offers, if there are any. Loads the offers when the screen gets the focus. */
export function useDepartamentOfferButton(isFocused: boolean) {
  const dispatch = useAppDispatch();
  const running = useAppSelector(selectCurrentRunning);
  const hasOffers = useAppSelector(selectHasOffers);
  const { pushToDepartmentProductsListOffer } = useDepartmentActions();

  // Has to stay above the loading effect. Effects run in order, so on a home that mounts with
  // focus the clearing is dispatched before the load.
  useEffect(() => {
    // Clears the offers of another shop, which may be open in its own tab.
    dispatch(cleanData());
    return () => void dispatch(cleanData());
  }, [dispatch]);
  useEffect(() => {
    // If a load brings no offers, hasOffers stays false and nothing here changes, so there is no
    // loop. The next request follows when the screen loses the focus and gets it back.
    if (isFocused && !hasOffers) dispatch(loadOffers('', undefined, FIRST_PAGE_SIZE));
  }, [dispatch, hasOffers, isFocused]);

  const offerButtonConfigs = useMemo<readonly ShortcutConfig[]>(() => {
    const look = running && looks[running];
    if (!hasOffers || !look) return [];
    return [
      {
        ...look,
        buttonColor: '$darkGreenPrimary',
        onPress: () => pushToDepartmentProductsListOffer({ analyticsShowcaseData: showcase }),
      },
    ];
  }, [hasOffers, pushToDepartmentProductsListOffer, running]);
  return { offerButtonConfigs };
}
