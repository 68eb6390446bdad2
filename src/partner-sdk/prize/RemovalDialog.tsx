/*
 * Asks for confirmation before an item leaves the bag. Confirming dispatches the removal but does
 * not close the dialog; the store's `isDeleting` flag drives the button's loading state and, on
 * falling back to false, the closing.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Dialog } from '../design-system/Dialog';
import { type BagItem, removeItemFromCart } from '../store/bag';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';

interface RemovalDialogProps {
  readonly item: BagItem | undefined;
  readonly onClose: () => void;
}

/** Confirms the removal of an item. Closes when the request has ended. */
export function RemovalDialog({ item, onClose }: RemovalDialogProps) {
  const isDeleting = useOrbySelector(({ bag }) => bag.isDeleting);
  const { trackAdjustEvent } = useAnalytics();
  const dispatch = useOrbyDispatch();

  // Lets the effect call the latest `onClose` without listing it as a dependency. As a dependency,
  // a new callback during a request would run the cleanup and close the dialog early.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    // The cleanup does the closing: it runs when the flag leaves true. While the flag is false
    // none is registered, so merely opening the dialog does not close it.
    if (isDeleting) return () => close();
    return undefined;
  }, [isDeleting]);

  const remove = () => {
    if (!item) return;
    trackAdjustEvent('ki7fbe');
    dispatch(removeItemFromCart(item.commerceItemId));
  };
  return (
    <Dialog
      visible={!!item}
      hasHeader
      titleHeader="Excluir item"
      label={`Confirmar exclusão do item ${item?.displayName} da sua sacola?`}
      onClose={onClose}
      isDeleteDialog
      textDeleteButton="Excluir item"
      iconDelete="trash"
      loadingDeleteButton={isDeleting}
      onPressDeleteButton={remove}
    />
  );
}
