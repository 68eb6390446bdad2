import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { destroyForm, initializeForm } from '@/core/form/actions';
import { selectFieldValue, selectFormValues, selectIsFormValid } from '@/core/form/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';

import { selectUser } from '../customer/selectors';

/** Name of the form that both steps of the sign-up share. */
export const SIGN_UP_FORM = 'sign-up';

/** Returns whether all mounted steps are valid. */
export const useIsSignUpValid = () =>
  useAppSelector((state) => !!state.form[SIGN_UP_FORM] && selectIsFormValid(state, SIGN_UP_FORM));

export const useSignUpValue = (field: string) =>
  useAppSelector((state) => selectFieldValue(state, SIGN_UP_FORM, field)) as string | undefined;

/** Clears CPF and password when the customer leaves the sign-up. The other values stay for their return. */
export function useClearSecretsOnLeave() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  useEffect(
    () => () => {
      const state = store.getState();
      const { cpf: _, password: __, passwordConfirmation: ___, ...others } = selectFormValues(state, SIGN_UP_FORM);
      dispatch(selectUser(state) ? destroyForm(SIGN_UP_FORM) : initializeForm(SIGN_UP_FORM, others));
    },
    [dispatch, store],
  );
}
