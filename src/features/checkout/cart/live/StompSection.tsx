import { memo, useCallback } from 'react';

import { useAppDispatch } from '@/core/state';

import { replaceCart } from '../actions';
import type { selectBasketGroup } from '../selectors';
import { type ShowCase, updateShowCase } from '../showCase/actions';
import { ZOVStomp } from './ZOVStomp';

interface Props {
  readonly cart: ReturnType<typeof selectBasketGroup>;
}

const PREFIX = 'mkp-';
const noCart = {};

/** Keeps the cart in sync with other devices. Renders nothing. */
export const StompSection = memo(
  function StompSection({ cart }: Props) {
    const dispatch = useAppDispatch();
    const applyUpdate = useCallback(
      (message: { readonly showcase?: ShowCase | null }) => {
        dispatch(updateShowCase(message.showcase));
        dispatch(replaceCart(message));
      },
      [dispatch],
    );
    return <ZOVStomp cart={cart ?? noCart} topicPrefix={PREFIX} handleMessage={applyUpdate} />;
  },
  (before, after) => before.cart?.id === after.cart?.id,
);
