import { getAuthorizationToken } from '@/core/http/token';
import { replaceToLogin } from '@/core/navigation/loginStack';
import { replaceToLoading } from '@/core/navigation/rootNavigation';

/** Opens the welcome screen, or the app for a signed-in customer who came by a link. */
export async function leaveRecovery() {
  if (await getAuthorizationToken()) replaceToLoading();
  else replaceToLogin();
}
