/*
 * Tells the member that the session has ended and offers to sign in again or continue as a
 * visitor. Logging out happens when the page appears and doesn't depend on either button.
 */
import { useEffect } from 'react';

import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { useAuth } from '../providers/AuthProvider';
import { resetTo } from '../services/navigation';
import { NoticePage } from './NoticePage';

/** Shown when the session of the standalone app can't be renewed. */
export function ExpiredSessionPage() {
  const { logout } = useAuth();
  // The login page goes straight to `Home` while `isLogged` is true, so logging out has to come
  // before the first button is of use.
  useEffect(() => {
    logout().catch(() => {});
  }, [logout]);
  return (
    <NoticePage
      drawing={Images.sessionOver}
      title="Sua sessão expirou"
      text="Acesse sua conta novamente para continuar juntando e trocando orby."
    >
      <Button text="Entrar na minha conta" onPress={() => resetTo('Login')} />
      <Button text="Continuar no modo anônimo" buttonBackgroundColor="primaryLight" onPress={() => resetTo('Home')} />
    </NoticePage>
  );
}
