/*
 * Leads a changed phone number through the SMS confirmation and then saves the account. The code
 * screen receives a callback, which runs after this function has returned and goes back to the
 * phone confirmation.
 */
import { useStore } from 'react-redux';

import { pushToValidateCellphone } from '@/core/navigation/fidelityStack';
import { pushToPhoneConfirmation } from '@/core/navigation/scanAndGoStack';
import { type RootState, useAppDispatch } from '@/core/state';
import { clearState } from '@/features/account/customer/confirmationCode/actions';
import { customerValues } from '@/features/account/customer/customerForm';
import { selectUser } from '@/features/account/customer/selectors';
import { getNewCellphoneValidateToken, saveUserAttempt } from '@/features/account/signUp/actions';
import { cellphoneMask } from '@/utils/masks';

/** Returns a function that confirms a new phone number by SMS, and saves it with the rest of the account's data. */
export function useSavePhone() {
  const dispatch = useAppDispatch();
  // The store itself instead of a selector, so that the callback reads the user as of the
  // confirmation and not as of an earlier render.
  const store = useStore<RootState>();

  return (phone: string) => {
    const cellphone = cellphoneMask(phone);
    const handleSubmit = () => {
      const user = selectUser(store.getState());
      if (!user) return;
      const { name, addressee } = user.address ?? {};
      // Later keys win, so the new number must stay below the spread of the customer's current
      // values.
      const data = {
        ...customerValues(user),
        ...(user.address ? { name, addressee } : {}),
        newsLetter: user.fidelityNewsLetter,
        smsInfo: user.fidelityNewsLetterSMS,
        birthDate: user.birthDate,
        cellPhone: cellphone,
      };
      dispatch(saveUserAttempt(data, true, true));
      pushToPhoneConfirmation();
    };
    // Cleared before the token is requested, so that clearing can't remove what the new request
    // brings.
    dispatch(clearState());
    dispatch(getNewCellphoneValidateToken(cellphone));
    pushToValidateCellphone({ cellphone, handleSubmit });
  };
}
