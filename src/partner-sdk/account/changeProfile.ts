import { isAlone } from '../config/environments';
import { useAuth } from '../providers/AuthProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { useUser } from '../providers/UserProvider';
import { apiClient } from '../services/clients';
import { navigate, resetTo } from '../services/navigation';

const COUNTRY = '55';

/** Which of the two changes; the other stays as it is. The phone begins with the country's 55. */
type Contact = { readonly email: string } | { readonly phone: string };

/** "held" waits for a code on a page that has opened already, "failed" may be tried again. */
export type Outcome = 'saved' | 'rejected' | 'held' | 'failed';

/** Where a member ends whom the fraud check doesn't trust. The own app offers help, and a way out. */
function useFraudStop() {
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

/** Gives what saves a new e-mail address or phone, once the back-end has found that nobody else has it. */
export function useContactChange() {
  const { user, changeUser } = useUser();
  const stop = useFraudStop();

  return async (change: Contact): Promise<Outcome> => {
    const { email = '', phone = '' } = { email: user.Email_c, phone: user.Phone_c, ...change };
    const query = `email=${encodeURIComponent(email)}&phone=${encodeURIComponent(phone)}&updatemember=true`;
    try {
      const { data } = await apiClient.get<{ readonly Checked?: boolean } | undefined>(
        `members/validation/${user.MemberNumber}?${query}`,
      );
      if (data?.Checked !== true) {
        if (user.PotentialFraudulent_c) stop();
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
