import { useCallback, useEffect, useRef, useState } from 'react';

import settings from '#settings';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVWebView } from '@/components/media/ZOVWebView';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { HiddenTitle } from '@/components/text/HiddenTitle';
import { ZOVEcomCookieEnum } from '@/core/enums/ZOVEcomCookieEnum';
import { getText } from '@/core/getText';
import { toLifetime } from '@/core/http/expiry';
import { readFreshAuthorization } from '@/core/http/refreshToken';
import { goBack } from '@/core/navigation/navigate';
import type { OrderDetailParams } from '@/core/navigation/shopParams';
import { useBackPress } from '@/platform/backButton/useBackPress';
import { CookiesService } from '@/platform/cookies/CookiesService';
import type { WebPageHandle } from '@/platform/webView/WebPage';

const SIGNED_IN = 'signedIn';

/** Returns a script that signs the customer in on the page. */
function signInScript(token: string, expiresIn: string) {
  const value = encodeURIComponent(
    JSON.stringify({ access_token: token.replace('Bearer ', ''), expires_in: expiresIn }),
  );
  const cookie = CookiesService.setCookie(ZOVEcomCookieEnum.USER_TOKENS, value, toLifetime(expiresIn));
  return `${cookie}; window.ReactNativeWebView.postMessage("${SIGNED_IN}");`;
}

/** Page of the brand's site that creates a scheduled purchase from the order. */
function ScheduledPurchasePage({ route }: ScreenProps<OrderDetailParams>) {
  const { orderNumber = 0 } = route.params ?? {};
  const [script, setScript] = useState<string>();
  const page = useRef<WebPageHandle>(null);
  const isReloaded = useRef(false);
  const [backPressed, setBackPressed] = useState(false);

  useEffect(() => {
    void readFreshAuthorization().then((stored) =>
      setScript(signInScript(stored?.token ?? '', stored?.expiresIn ?? '')),
    );
  }, []);
  useBackPress(useCallback(() => setBackPressed(true), []));

  // The page reads the cookie only while it loads.
  const reloadOnce = (message: string) => {
    if (message !== SIGNED_IN || isReloaded.current) return;
    isReloaded.current = true;
    page.current?.reload();
  };

  return (
    <>
      <HiddenTitle textKey="scheduled-purchase:title" />
      {script === undefined ? (
        <ZOVLoader />
      ) : (
        <ZOVWebView
          ref={page}
          source={{ uri: `${settings.URL_WEBVIEW_SCHEDULED_PURCHASE}?orderId=${encodeURIComponent(orderNumber)}` }}
          title={getText('scheduled-purchase:title')}
          injectedJavaScript={script}
          onMessage={reloadOnce}
        />
      )}
      <ZOVAlert
        v4
        isVisible={backPressed}
        title="scheduled-purchase:alert:title"
        text="scheduled-purchase:alert:text"
        onConfirmText="scheduled-purchase:alert:confirm"
        onConfirm={goBack}
        onCancelText="common:cancel"
        onCancel={() => setBackPressed(false)}
      />
    </>
  );
}

export const ScheduledPurchaseWebViewScreen = withBaseScreen(ScheduledPurchasePage, {
  topBar: { visible: false },
  layout: { hasTabBar: false },
});
