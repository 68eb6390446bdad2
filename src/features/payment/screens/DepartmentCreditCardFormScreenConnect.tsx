/*
 * Shows the shared credit card form in the department's colour and dispatches addCardPayment on
 * submit.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch } from '@/core/state';
import { useDepartmentPalette } from '@/features/department/useDepartmentPalette';

import { addCardPayment } from '../actions';
import { BaseCreditCardFormScreenConnected } from '../components/BaseCreditCardFormScreenConnected';

function DepartmentCreditCardFormScreen() {
  const dispatch = useAppDispatch();
  const { primaryColor } = useDepartmentPalette();
  // The action is created without arguments, so the card's data doesn't pass through this
  // component.
  return (
    <BaseCreditCardFormScreenConnected storeColor={primaryColor} handleSubmit={() => dispatch(addCardPayment())} />
  );
}

export const DepartmentCreditCardFormScreenConnect = withBaseScreen(DepartmentCreditCardFormScreen, {
  hasFlagSecure: true,
  layout: { backgroundColor: 'white' },
});
