import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { useIsReachable } from '@/core/device/useIsReachable';
import { LiveChannel } from '@/core/live/LiveChannel';
import type { RootState } from '@/core/state';

import { selectBasketGroup } from '../selectors';

interface Followed {
  readonly id?: string | number | null | undefined;
  readonly brand?: string | null | undefined;
  readonly customerId?: number | null | undefined;
  readonly version?: number | null | undefined;
}

interface Props {
  readonly cart: Followed;
  /** Called with the whole cart after each change that the app doesn't know yet. */
  // oxlint-disable-next-line typescript/no-explicit-any -- as the back-end sends it
  readonly handleMessage: (message: any) => void;
  readonly topicPrefix?: string;
}

const topicOf = ({ id, brand, customerId }: Followed, prefix: string) =>
  id ? `/topic/${prefix}${[brand, customerId, id].filter(Boolean).join('-')}` : undefined;

const isKnown = (message: Followed, held: Followed | null | undefined) =>
  message.version != null && held?.id === message.id && (held?.version ?? 0) >= message.version;

/** Watches a cart while the app is in the foreground and online. Renders nothing. */
export function ZOVStomp({ cart, handleMessage, topicPrefix = '' }: Props) {
  const store = useStore<RootState>();
  const isReachable = useIsReachable();
  const path = topicOf(cart, topicPrefix);
  const latest = useRef({ cart, handleMessage });
  useEffect(() => {
    latest.current = { cart, handleMessage };
  });

  useEffect(() => (isReachable ? LiveChannel.of(store.dispatch).connect() : undefined), [isReachable, store]);

  useEffect(() => {
    if (!path) return undefined;
    return LiveChannel.of(store.dispatch).listen(path, (message: Followed) => {
      // The live channel also repeats the app's own changes, right after their responses.
      const { cart: shown, handleMessage: handle } = latest.current;
      if (!isKnown(message, shown) && !isKnown(message, selectBasketGroup(store.getState()))) handle(message);
    });
  }, [path, store]);
  return null;
}
