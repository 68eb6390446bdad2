/*
 * Stores a cart that arrives on the live channel, then has the store's own basket, the one without
 * a sellerId, checked for alcohol.
 */
import { useCallback } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVStomp } from '@/features/checkout/cart/live/ZOVStomp';

import { checkAlcoholicBeverages, getCartSuccess, type SentBasketGroup } from '../actions';
import { selectScanBasketGroup } from '../selectors';

/**
 * One object for all renders, so that the cart prop keeps its identity while there is no group.
 */
const noCart = {};

/** Subscribes to the cart's changes on the live channel. Renders nothing. */
export function ZOVScanAndGoStomp() {
  const dispatch = useAppDispatch();
  const group = useAppSelector(selectScanBasketGroup);
  const takeOver = useCallback(
    (message?: SentBasketGroup | null) => {
      if (!message) return;
      dispatch(getCartSuccess(message));
      dispatch(checkAlcoholicBeverages(message.baskets?.find(({ sellerId }) => !sellerId)));
    },
    [dispatch],
  );
  return <ZOVStomp cart={group ?? noCart} topicPrefix="mkp-" handleMessage={takeOver} />;
}
