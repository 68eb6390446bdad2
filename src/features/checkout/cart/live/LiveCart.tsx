/*
 * Follows the current cart on the live channel and puts each reported version into the state.
 * Without a cart it passes an object without an id, for which `ZOVStomp` listens to nothing.
 */
import { useCallback } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { replaceCart } from '../actions';
import { selectBasketGroup } from '../selectors';
import { ZOVStomp } from './ZOVStomp';

const noCart = {};

/** Keeps a department store's cart in sync with other devices. Renders nothing. */
export function LiveCart() {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectBasketGroup);
  const applyUpdate = useCallback(
    (message: Parameters<typeof replaceCart>[0]) => void dispatch(replaceCart(message)),
    [dispatch],
  );
  return <ZOVStomp cart={cart ?? noCart} handleMessage={applyUpdate} />;
}
