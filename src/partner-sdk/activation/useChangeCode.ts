/*
 * Saves the change held in the page's params with the entered code, then navigates by the outcome:
 * true returns to the edited page, undefined opens an error page, and false stays.
 */
import type { EnteredCode } from '../navigation/Area';
import { useUser } from '../providers/UserProvider';
import { getCurrentVisit } from '../services/navigation';

/** Returns a function that saves a change of the member's record with the entered code. */
export function useChangeCode() {
  const { changeUser } = useUser();
  return async ({ code, token, transactionId, capability, params }: EnteredCode) => {
    // Taken before the request, so that later steps use the visit in which the code was entered.
    const visit = getCurrentVisit();
    const changes = params.updateMemberData ?? {};
    // A change with a PostalCode key belongs to Address; others, even an empty one, lead to
    // Profile.
    const page = 'PostalCode' in changes ? 'Address' : 'Profile';
    const outcome = await changeUser(changes, { code, token, transactionId, capability });
    if (outcome === true) visit.navigate(page);
    else if (outcome === undefined) {
      visit.navigate('GenericError', {
        title: 'Ops! Algo deu errado',
        message: 'Não foi possível alterar esta informação. Tente novamente zure tarde.',
        tag: false,
        contentEventCategory: '',
        tryAgain: () => visit.navigate(page),
      });
    }
    // False tells the caller that no navigation took place.
    return outcome !== false;
  };
}
