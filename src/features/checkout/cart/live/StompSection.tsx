/*
 * Follows the current cart on the live channel under the `mkp-` topics. Each message updates the
 * showcase and then the cart, both from the same message. Until a cart exists, the empty object
 * has no id and no topic is followed.
 */
import { useCallback } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { replaceCart } from '../actions';
import { selectBasketGroup } from '../selectors';
import { type ShowCase, updateShowCase } from '../showCase/actions';
import { ZOVStomp } from './ZOVStomp';

const PREFIX = 'mkp-';
const noCart = {};

/** Keeps the cart in sync with other devices. Renders nothing. */
export function StompSection() {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectBasketGroup);
  const applyUpdate = useCallback(
    (message: { readonly showcase?: ShowCase | null }) => {
      dispatch(updateShowCase(message.showcase));
      dispatch(replaceCart(message));
    },
    [dispatch],
  );
  return <ZOVStomp cart={cart ?? noCart} topicPrefix={PREFIX} handleMessage={applyUpdate} />;
}
