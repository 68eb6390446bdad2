import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { changeField } from '@/core/form/actions';
import { selectFieldValue } from '@/core/form/selectors';
import { type RootState, useAppDispatch } from '@/core/state';
import { cellphoneMask } from '@/utils/masks';

import { selectSignUpForm } from './selectors';
import { SIGN_UP_FORM } from './signUpForm';

/** Removes the country code that social accounts include. */
const nationalNumber = (cellPhone = '') => cellPhone.replace(/\D/g, '').replace(/^55(?=\d{11}$)/, '');

/** Prefills the second step from the social account and from a friend's invitation link. */
export function usePrefilledSignUp() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();

  useEffect(() => {
    const state = store.getState();
    const { email, cellPhone } = selectSignUpForm(state);
    const prefilled = { email, cellphone: cellphoneMask(nationalNumber(cellPhone ?? '')) };
    for (const [field, value] of Object.entries(prefilled)) {
      // Keeps the customer's input when they return from the first step.
      if (value && !selectFieldValue(state, SIGN_UP_FORM, field)) dispatch(changeField(SIGN_UP_FORM, field, value));
    }
    if (state.signUp.mgmCode) dispatch(changeField(SIGN_UP_FORM, 'memberGetMember', state.signUp.mgmCode));
    // Consent is never prefilled.
    for (const field of ['fidelityNewsLetter', 'fidelityNewsLetterSMS', 'indPush']) {
      dispatch(changeField(SIGN_UP_FORM, field, false));
    }
  }, [dispatch, store]);
}
