import { useFraudErrorPage } from '../providers/useFraudErrorPage';
import { useUser } from '../providers/UserProvider';
import { isUnclear } from '../services/client';
import { apiClient } from '../services/clients';

const COUNTRY = '55';

/** The contact to change; phone numbers start with country code 55. */
type Contact = { readonly email: string } | { readonly phone: string };

/** "held": another page has opened, such as that for a code. "failed": the same change may be sent again. */
export type Outcome = 'saved' | 'rejected' | 'held' | 'failed';

/** Returns a function that saves a new e-mail address or phone number, provided that no other member uses it. */
export function useContactChange() {
  const { user, changeUser } = useUser();
  const openFraudError = useFraudErrorPage();

  return async (change: Contact): Promise<Outcome> => {
    const { email = '', phone = '' } = { email: user.Email_c, phone: user.Phone_c, ...change };
    const query = `email=${encodeURIComponent(email)}&phone=${encodeURIComponent(phone)}&updatemember=true`;
    try {
      const { data } = await apiClient.get<{ readonly Checked?: boolean } | undefined>(
        `members/validation/${user.MemberNumber}?${query}`,
      );
      if (data?.Checked !== true) {
        if (user.PotentialFraudulent_c) openFraudError();
        return 'rejected';
      }
    } catch (error) {
      return isUnclear(error) ? 'failed' : 'rejected';
    }
    const saved =
      'email' in change
        ? await changeUser({ Email_c: change.email })
        : await changeUser({ Phone_c: change.phone.slice(COUNTRY.length) });
    if (saved === 'newMFA') return 'held';
    if (saved === undefined) return 'failed';
    return saved ? 'saved' : 'rejected';
  };
}
