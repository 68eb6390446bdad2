import { useEffect } from 'react';

import { ZOVNotificationBanner } from '@/components/popups/ZOVNotificationBanner';
import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchWarningBanners } from '@/features/promotions/banners/actions';
import { selectWarningBanners } from '@/features/promotions/banners/selectors';
import { useBannerPress } from '@/features/promotions/banners/useBannerPress';

import { setModalIdToClose } from '../actions';
import { useIsModalShown } from '../alerts/useIsModalShown';
import { selectCurrentModalId } from '../selectors';

const { FIDELITY_HOME_WARNING } = ZOVModalIdEnum;

/** Notice over the home, shown when its turn in the alert queue has come. */
export function WarningSectionConnected() {
  const banners = useAppSelector(selectWarningBanners);
  const isCurrent = useAppSelector(selectCurrentModalId) === FIDELITY_HOME_WARNING;
  const isShown = useIsModalShown(FIDELITY_HOME_WARNING);
  const dispatch = useAppDispatch();
  const press = useBannerPress();
  const [banner] = banners;

  useEffect(() => {
    dispatch(fetchWarningBanners());
  }, [dispatch]);
  // Compares ids: a response with the same banners must not reopen a notice that the customer has closed.
  const news = banners.map(({ id }) => id).join();
  useEffect(() => {
    if (news) dispatch(setModalIdToOpen(FIDELITY_HOME_WARNING));
  }, [news, dispatch]);
  const isCurrentWithoutBanner = isCurrent && !banner;
  useEffect(() => {
    // Without a banner nobody could close it, and the alerts behind it would never show.
    if (isCurrentWithoutBanner) dispatch(setModalIdToClose(FIDELITY_HOME_WARNING));
  }, [isCurrentWithoutBanner, dispatch]);

  if (!banner) return null;
  const close = () => dispatch(setModalIdToClose(FIDELITY_HOME_WARNING));
  return (
    <ZOVNotificationBanner
      visible={isShown}
      handleClose={close}
      image={banner.image}
      imageAccessibilityLabel={banner.accessibilityText}
      onImagePress={() => {
        press(banner, ZOVAppProductEnum.FIDELITY);
        close();
      }}
    />
  );
}
