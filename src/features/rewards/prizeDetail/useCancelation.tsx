/*
 * Takes one prize from the request to cancel it to the confirmed cancelation. Opening fetches the
 * reasons unless the store has some, the choice is kept in local state, and confirming dispatches
 * the prize's data with the chosen reason.
 */
import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import {
  type CancelationReason,
  cleanCancelationReasons,
  fetchConfirmPrizeCancelation,
  fetchPrizeCancelationReasons,
} from '../prizeCancelation/actions';
import { CancelationAlert } from '../prizeCancelation/CancelationAlert';
import { selectPrizeCancelation } from '../prizeCancelation/selectors';
import type { PrizeDetail } from '../wallet/WalletService';

/** Returns the alert that asks for a reason and cancels the prize, a function that opens it, and whether it is busy. */
export function useCancelation({ id, prizeName, type }: PrizeDetail) {
  const dispatch = useAppDispatch();
  const { cancelationReasons, isFetchingReasons, isCancelingPrize } = useAppSelector(selectPrizeCancelation);
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<CancelationReason | null>(null);

  // Runs on unmount, because the reasons live in the shared store and would outlast this page.
  useEffect(() => () => void dispatch(cleanCancelationReasons()), [dispatch]);

  const requestCancelation = () => {
    if (cancelationReasons.length === 0) dispatch(fetchPrizeCancelationReasons());
    // Set before the reasons arrive: the alert waits until there is at least one, and isBusy
    // covers the time of fetching.
    setOpen(true);
  };
  const close = () => {
    setOpen(false);
    // A reopened alert starts without a choice.
    setChosen(null);
  };
  const confirm = () => {
    // Without a chosen reason nothing is sent and the alert stays open.
    if (!chosen || !id) return;
    dispatch(fetchConfirmPrizeCancelation(id, chosen.id, prizeName ?? '', chosen.description, type ?? ''));
    close();
  };
  const alert = (
    <CancelationAlert
      isVisible={isOpen && cancelationReasons.length > 0}
      reasons={cancelationReasons}
      chosen={chosen}
      onChoose={setChosen}
      onConfirm={confirm}
      onClose={close}
    />
  );
  return { ask: requestCancelation, alert, isBusy: isFetchingReasons || isCancelingPrize };
}
