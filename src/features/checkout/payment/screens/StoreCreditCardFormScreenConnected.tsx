/*
 * Joins the shared card form to the store with a fixed theme colour, where the department screen
 * reads a palette. Submitting dispatches the same addCardPayment.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch } from '@/core/state';

import { addCardPayment } from '../actions';
import { BaseCreditCardFormScreenConnected } from '../cardForm/BaseCreditCardFormScreenConnected';

function StoreCreditCardFormScreen() {
  const dispatch = useAppDispatch();
  return (
    <BaseCreditCardFormScreenConnected
      storeColor="$primaryColorV2Colors"
      handleSubmit={() => dispatch(addCardPayment())}
    />
  );
}

/**
 * Card details are typed here too: keep hasFlagSecure.
 */
export const StoreCreditCardFormScreenConnected = withBaseScreen(StoreCreditCardFormScreen, {
  hasFlagSecure: true,
  layout: { backgroundColor: 'white' },
});
