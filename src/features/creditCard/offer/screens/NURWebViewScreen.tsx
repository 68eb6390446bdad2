/*
 * Shows the card's page in a web view, with the customer's cookies if possible. `CardPage` needs
 * both a `uri` from the route and an access token for that. `SignedInPage` is a component of its
 * own so that the cookie hook runs only in this case, as hooks can't be called conditionally.
 */
import settings from '#settings';
import { useCookiesForWebview } from '@/components/hooks/useCookiesForWebview';
import { ZOVWebView } from '@/components/media/ZOVWebView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import type { NurParams } from '@/core/navigation/fidelityStack';
import { useStorageInfoForWebview } from '@/features/account/customer/useStorageInfoForWebview';

import { withAppVersion } from '../cardPage';

interface PageProps {
  readonly uri: string;
  readonly signIn: ReturnType<typeof useStorageInfoForWebview>;
}

function SignedInPage({ uri, signIn }: PageProps) {
  const { cookies } = useCookiesForWebview(signIn);
  // An address with a query, such as `page?a=1`, gets `&appVersion=`, one without gets
  // `?appVersion=`.
  return <ZOVWebView source={{ uri: withAppVersion(uri) }} title={getText(TITLE)} injectedJavaScript={cookies} />;
}

const TITLE = 'nur-webview:title';

/** Page of the card company. Signed-in customers are signed in there too; others see the public page. */
function CardPage({ route }: ScreenProps<NurParams>) {
  const signIn = useStorageInfoForWebview();
  const uri = route.params?.uri;
  return uri && signIn.accesstoken ? (
    <SignedInPage uri={uri} signIn={signIn} />
  ) : (
    <ZOVWebView source={{ uri: settings.URL_WEBVIEW_NUR }} title={getText(TITLE)} />
  );
}

export const NURWebViewScreen = withBaseScreen<NurParams>(CardPage);
