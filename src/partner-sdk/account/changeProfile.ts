import { isAlone } from '../config/environments';
import { useAuth } from '../providers/AuthProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { useUser } from '../providers/UserProvider';
import { apiClient } from '../services/clients';
import { navigate, resetTo } from '../services/navigation';

const COUNTRY = '55';

/** The contact to change; phone numbers start with country code 55. */
type Contact = { readonly email: string } | { readonly phone: string };

/** "held": a code is required, and its page has opened. "failed": the same change may be sent again. */
export type Outcome = 'saved' | 'rejected' | 'held' | 'failed';

/**
 * Returns a function that opens the error page for members blocked by the fraud check. In the standalone app that
 * page also offers the help centre and signs out.
 */
function useFraudErrorPage() {
  const { logout } = useAuth();
  const callRightNow = useHelpCentre();
  return () =>
    navigate('ErrorStatus', {
      headerVisible: true,
      ...(isAlone && {
        redirect: () => callRightNow(),
        goBack: () => void logout(() => resetTo('Home')),
        subtitle: 'Para continuar a usar a Orby será necessário confirmar alguns dados com a Central de Ajuda da Orby.',
        buttonText: 'Abrir Central de Ajuda',
      }),
    });
}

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
    } catch {
      return 'rejected';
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
