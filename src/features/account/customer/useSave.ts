import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';

import type { FormValues } from '@/core/form/actions';
import { pushToValidateCellphone } from '@/core/navigation/fidelityStack';
import { type RootState, useAppDispatch } from '@/core/state';
import { selectIsSavingUser } from '@/features/account/signUp/selectors';

import { getNewCellphoneValidateToken, saveUserAttempt } from '../signUp/actions';
import { clearState } from './confirmationCode/actions';
import { cellphoneOf } from './customerForm';
import { selectUser } from './selectors';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** Whether a new phone number must be confirmed with a code. */
    readonly validate_cellphone_edit?: boolean;
  }
}

/** Returns a function that saves the form. A new cell phone must be confirmed first, once while the screen is open. */
export function useSave() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const confirmed = useRef('');
  const requested = useRef('');
  // Returning without having entered the code requests a new one.
  useFocusEffect(
    useCallback(() => {
      requested.current = '';
    }, []),
  );

  return (values: FormValues) => {
    const state = store.getState();
    if (selectIsSavingUser(state)) return;
    const user = selectUser(state);
    const { name, addressee } = user?.address ?? {};
    const data = {
      ...values,
      ...(user?.address ? { name, addressee } : {}),
      newsLetter: values.fidelityNewsLetter,
      smsInfo: values.fidelityNewsLetterSMS,
    };
    const save = () => void dispatch(saveUserAttempt(data, !!user));

    const cellphone = String(values.cellPhone);
    const isKnown = [cellphoneOf(user), confirmed.current].includes(cellphone);
    if (isKnown || !state.appSettings.settings?.validate_cellphone_edit) {
      save();
      return;
    }
    // A second press must not request another code.
    if (requested.current !== cellphone) {
      requested.current = cellphone;
      dispatch(clearState());
      dispatch(getNewCellphoneValidateToken(cellphone));
    }
    const handleSubmit = () => {
      confirmed.current = cellphone;
      save();
    };
    pushToValidateCellphone({ cellphone, handleSubmit });
  };
}
