import { getAuthorizationToken } from '@/core/http/token';
import { replaceToLogin } from '@/core/navigation/loginStack';
import { replaceToLoading } from '@/core/navigation/rootNavigation';

/** To the welcome screen, or back into the app for a signed-in customer whom a link had led away from it. */
export async function leaveRecovery() {
  if (await getAuthorizationToken()) replaceToLoading();
  else replaceToLogin();
}
