import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { Action } from 'redux';

import { useChange } from '@/components/hooks/useChange';
import { useReturn } from '@/components/hooks/useReturn';
import { useIsReachable } from '@/core/device/useIsReachable';
import type { RootState } from '@/core/state';
import { fetchFeatureToggle } from '@/core/toggles/featureToggleActions';
import { fetchCustomerInfo } from '@/features/account/customer/actions';
import { fetchJourney } from '@/features/creditCard/offer/actions';
import { selectHasOfferFailed } from '@/features/creditCard/offer/selectors';
import { checkIsFirstLogin, fetchCardData } from '@/features/creditCard/openBanking/actions';
import {
  fetchEventBanners,
  fetchEventsEcomBanners,
  fetchHomeBanners,
  fetchSpotlightBanners,
} from '@/features/promotions/banners/actions';
import {
  selectEventBanners,
  selectEventsEcomBanners,
  selectHomeBanners,
  selectSpotlightBanners,
} from '@/features/promotions/banners/selectors';
import { fetchPromoInfo } from '@/features/rewards/memberGetMember/actions';
import { selectMemberGetMember } from '@/features/rewards/memberGetMember/selectors';

type Check = (state: RootState) => boolean;

const isStoreMissing: Check = ({ user }) =>
  !user.favoriteStore.number && !user.hasNoFavoriteStore && !user.isLoadingFavoriteStore;
/** A failed request leaves an empty list. */
const isEmpty =
  (select: typeof selectHomeBanners): Check =>
  (state) =>
    select(state)?.length === 0;

/** Requests of the home, each with the check whether it has failed. */
const requests: readonly (readonly [hasFailed: Check, request: () => Action])[] = [
  [isStoreMissing, fetchCustomerInfo],
  [({ featureToggle }) => featureToggle.hasFailed, fetchFeatureToggle],
  [selectHasOfferFailed, fetchJourney],
  [({ openBankingLogin }) => openBankingLogin.hasCheckFailed, checkIsFirstLogin],
  [
    ({ openBankingLogin, openBankingMyCard }) => openBankingLogin.isLogged && openBankingMyCard.showError,
    fetchCardData,
  ],
  [(state) => selectMemberGetMember(state).errorFetchingDetail, fetchPromoInfo],
  [isEmpty(selectSpotlightBanners), fetchSpotlightBanners],
  [isEmpty(selectEventBanners), fetchEventBanners],
  [isEmpty(selectEventsEcomBanners), fetchEventsEcomBanners],
  [isEmpty(selectHomeBanners), fetchHomeBanners],
];

/**
 * Repeats failed requests when the customer returns to the home, which stays mounted until the app ends, and when the
 * phone is back online. A component of its own, since the home would render again with each change of the connection.
 */
export function RetryFailedRequests() {
  const navigation = useNavigation();
  const { dispatch, getState } = useStore<RootState>();
  const retry = () => {
    for (const [hasFailed, request] of requests) if (hasFailed(getState())) dispatch(request());
  };
  useReturn(retry);
  useChange(useIsReachable(), (isReachable) => {
    if (isReachable && navigation.isFocused()) retry();
  });
  return null;
}
