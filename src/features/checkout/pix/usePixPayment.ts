import { useCallback, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { useIsReachable } from '@/core/device/useIsReachable';
import type { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';
import { LiveChannel } from '@/core/live/LiveChannel';
import { type RootState, useAppSelector } from '@/core/state';

import { generatePixQrCode, pixCatchUp, pixCleanUpState, type PixAction, pixStompValidate } from './actions';
import { selectPixState } from './PixReducer';

type Id = string | number;

export interface PixPayment {
  /** The basket's brand code, "ru" or "ke". */
  readonly brand: string;
  readonly customerId: Id;
  /** Id of the ordered basket group. */
  readonly basketId: Id;
  /** Time limit in milliseconds from now; null or undefined when unknown. */
  readonly paymentExpirationAtMillis?: number | null | undefined;
  readonly onOrderError: (code: ZOVOrderErrorCode) => void;
  readonly onPaymentValidated: () => void;
}

/**
 * Waits for the payment of an order while the screen is open. Returns a function that dispatches the customer's
 * requests.
 */
export function usePixPayment({
  brand,
  customerId,
  basketId,
  paymentExpirationAtMillis,
  onOrderError,
  onPaymentValidated,
}: PixPayment) {
  const store = useStore<RootState>();
  const { pixOrderError, hasPaymentBeenValidated } = useAppSelector((state) => selectPixState(state, basketId));

  /** Ignores requests once the order is paid or has failed. */
  const send = useCallback(
    (action: PixAction) => {
      const payment = selectPixState(store.getState(), basketId);
      if (!payment.pixOrderError && !payment.hasPaymentBeenValidated) store.dispatch(action);
    },
    [store, basketId],
  );

  useEffect(() => send(generatePixQrCode(basketId)), [send, basketId]);
  useEffect(() => () => void store.dispatch(pixCleanUpState(basketId)), [store, basketId]);

  const isReachable = useIsReachable();
  useEffect(() => (isReachable ? LiveChannel.of(store.dispatch).connect() : undefined), [isReachable, store]);
  const topic = `/topic/pix-${brand}-${customerId}-${basketId}`;
  useEffect(
    () =>
      LiveChannel.of(store.dispatch).listen(topic, (message) => send(pixStompValidate({ message, topic, basketId }))),
    [store, send, topic, basketId],
  );
  // Changes with each connection.
  const connection = useAppSelector(({ stomp }) => stomp.clientSubscription);
  useEffect(() => {
    if (connection && selectPixState(store.getState(), basketId).qrCodeString) send(pixCatchUp(basketId));
  }, [connection, store, send, basketId]);

  useEffect(() => {
    if (!paymentExpirationAtMillis) return undefined;
    const timer = setTimeout(() => send(pixCatchUp(basketId, true)), paymentExpirationAtMillis);
    return () => clearTimeout(timer);
  }, [paymentExpirationAtMillis, send, basketId]);

  const fail = useEffectEvent(onOrderError);
  useEffect(() => {
    if (!pixOrderError) return undefined;
    // Lets the cancel dialog close first.
    const timer = setTimeout(() => fail(pixOrderError));
    return () => clearTimeout(timer);
  }, [pixOrderError]);
  const conclude = useEffectEvent(onPaymentValidated);
  useEffect(() => {
    if (hasPaymentBeenValidated) conclude();
  }, [hasPaymentBeenValidated]);

  return send;
}
