/*
 * Shows the opt-in choices with values read from the form in the store and dispatches each change
 * back to it, keeping no state of its own.
 */
import { changeField } from '@/core/form/actions';
import { selectFieldValue } from '@/core/form/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { ZOVNotificationOptin } from '../../forms/ZOVNotificationOptin';

/**
 * A field that was never touched may have no value; `!!` turns that into false.
 */
const useChoice = (form: string, field: string) => useAppSelector((state) => !!selectFieldValue(state, form, field));

/** Notification channels, connected to the form. */
export function Channels({ form }: { readonly form: string }) {
  const dispatch = useAppDispatch();
  return (
    <ZOVNotificationOptin
      fidelityNewsLetter={useChoice(form, 'fidelityNewsLetter')}
      fidelityNewsLetterSMS={useChoice(form, 'fidelityNewsLetterSMS')}
      indPush={useChoice(form, 'indPush')}
      change={(field, value) => dispatch(changeField(form, field, value))}
    />
  );
}
