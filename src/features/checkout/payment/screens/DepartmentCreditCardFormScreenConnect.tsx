/*
 * Joins the shared card form to the store: the form takes the colour of the department's palette,
 * and submitting it dispatches addCardPayment. The form itself knows neither the palette nor the
 * action.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useAppDispatch } from '@/core/state';

import { addCardPayment } from '../actions';
import { BaseCreditCardFormScreenConnected } from '../cardForm/BaseCreditCardFormScreenConnected';

function DepartmentCreditCardFormScreen() {
  const dispatch = useAppDispatch();
  const { primaryColor } = useDepartmentPalette();
  return (
    <BaseCreditCardFormScreenConnected storeColor={primaryColor} handleSubmit={() => dispatch(addCardPayment())} />
  );
}

/**
 * Card details are typed here, so keep hasFlagSecure when changing these options.
 */
export const DepartmentCreditCardFormScreenConnect = withBaseScreen(DepartmentCreditCardFormScreen, {
  hasFlagSecure: true,
  layout: { backgroundColor: 'white' },
});
