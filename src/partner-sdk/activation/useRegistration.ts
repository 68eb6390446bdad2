/*
 * Holds the registration form: the field values, their feedback and the steps from submission to
 * the next page. Known data fills the form once it has loaded, typing checks the edited field, and
 * `submit` checks all fields before it calls the credit bureau. Accepted values are then merged
 * into the shared member record, and `Optins` opens. The count of bureau checks comes from the
 * Serasa provider, not from this hook's own state.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { environments } from '../config/environments';
import type { Status } from '../design-system/fields/FieldMessage';
import { useMain } from '../providers/MainProvider';
import { useParams } from '../providers/ParamsProvider';
import { getCurrentVisit } from '../services/navigation';
import { hasOpenedPage, openCreationError } from './creationFailure';
import { FormValidation } from './FormValidation';
import { useMemberEmbedded } from './MemberEmbeddedProvider';
import { validateWithCreditBureau, findDuplicateFields, fetchKnownData, type Values } from './registration';
import { type FieldName, registrationFields } from './registrationFields';
import { useSerasa } from './SerasaProvider';
import { useSingleFlight } from './useSingleFlight';

interface Feedback {
  readonly status: Status;
  readonly message?: string;
}

const MAX_ATTEMPTS = 3;
const empty: Values = { name: '', lastName: '', dateOfBirthday: '', phone: '', email: '', cep: '' };
const toFeedback = (message: string, hasError: boolean): Feedback => ({
  status: hasError ? 'error' : 'success',
  message,
});

/** Form with the data for the new account. */
export function useRegistration() {
  const { environment } = useParams();
  const { memberNumberContext: cpf } = useMain();
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const { serasaCounter, setSerasaCounter } = useSerasa();
  const [values, setValues] = useState<Values>();
  const [feedback, setFeedback] = useState<Partial<Record<FieldName, Feedback>>>({});
  const [isForced, setForced] = useState(false);
  const [isSubmitting, run] = useSingleFlight();
  const navigation = useNavigation();

  // Data confirmed earlier in this visit takes precedence over the programme's.
  const [confirmed] = useState(memberEmbedded);
  useEffect(() => {
    let isOpen = true;
    // A response for an earlier `cpf` or `environment` is dropped, since the cleanup has cleared
    // its `isOpen`.
    void fetchKnownData(cpf, environment === environments.PRODUCTION).then((known) => {
      if (!isOpen) return;
      // Later spreads win: with 'a' as the known email and 'b' as the confirmed one, the form
      // starts with 'b'. Picking the six fields keeps other keys of the member record out of
      // `values`.
      const { name, lastName, dateOfBirthday, phone, email, cep } = { ...empty, ...known.values, ...confirmed };
      setValues({ name, lastName, dateOfBirthday, phone, email, cep });
      setForced(known.isForced);
    });
    return () => {
      isOpen = false;
    };
  }, [cpf, environment, confirmed]);

  const showFeedback = (name: FieldName, next: Feedback) => setFeedback((before) => ({ ...before, [name]: next }));

  function type(name: FieldName, text: string) {
    const isName = name === 'name' || name === 'lastName';
    setValues((before = empty) => ({ ...before, [name]: isName ? FormValidation.normalizeName(text) : text }));
    const { check } = registrationFields.find((field) => field.name === name)!;
    check(text, (...report) => showFeedback(name, toFeedback(...report)));
  }

  /** Shows the errors and returns whether there are any. */
  function showErrors(errors: Partial<Record<FieldName, string>>) {
    const found = Object.entries(errors) as [FieldName, string][];
    for (const [name, message] of found) showFeedback(name, toFeedback(message, true));
    return found.length > 0;
  }

  async function confirm(filled: Values) {
    const visit = getCurrentVisit();
    // Runs every check before looking at the results, so that each invalid field shows its
    // message, not just the first one.
    const results = registrationFields.map(({ name, check }) =>
      check(filled[name], (...report) => showFeedback(name, toFeedback(...report))),
    );
    if (results.includes(false)) return;
    setSerasaCounter(serasaCounter + 1);
    // `serasaCounter` is still the value from before the increment. Counting from 0, the first
    // three valid submissions go on; the fourth reads 3, stops here and leaves 4, which makes
    // `hasTooManyAttempts` true. Submissions with invalid fields returned above and don't count.
    if (serasaCounter >= MAX_ATTEMPTS) return;
    try {
      const errors = await validateWithCreditBureau(cpf, filled, isForced);
      // Errors from the bureau are shown at their fields. An empty object leads on to the search
      // for duplicates, while a missing result skips both and opens the error page below.
      if (errors && (showErrors(errors) || showErrors(await findDuplicateFields(cpf, filled)))) return;
      // The customer may have gone back meanwhile.
      if (!navigation.isFocused()) return;
      if (!errors) {
        openCreationError(visit, 'RegisterForm');
        return;
      }
      setMember((before) => ({ ...before, ...filled, cpf }));
      visit.navigate('Optins');
    } catch (error) {
      // An error that has already opened a page must not open a second one, and nothing opens once
      // the customer has left the form.
      if (!hasOpenedPage(error) && navigation.isFocused()) openCreationError(visit, 'RegisterForm');
    }
  }

  return {
    cpf,
    /** Undefined while the known data is loading. */
    values,
    feedback,
    /** Whether the limit of credit bureau checks is exceeded. */
    hasTooManyAttempts: serasaCounter > MAX_ATTEMPTS,
    isSubmitting,
    type,
    submit: () => run(async () => values && confirm(values)),
  };
}
