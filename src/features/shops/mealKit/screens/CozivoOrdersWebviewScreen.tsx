import { useCallback, useLayoutEffect, useRef, useState } from 'react';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useCookiesForWebview } from '@/components/hooks/useCookiesForWebview';
import { ZOVWebView } from '@/components/media/ZOVWebView';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVEcomCozivoCookieEnum } from '@/core/enums/ZOVEcomCozivoCookieEnum';
import { ZOVEcomCozivoCookieValueEnum } from '@/core/enums/ZOVEcomCozivoCookieValueEnum';
import { getText } from '@/core/getText';
import { toLifetime } from '@/core/http/expiry';
import { goBack } from '@/core/navigation/navigate';
import { useStorageInfoForWebview } from '@/features/account/customer/useStorageInfoForWebview';
import { useBackPress } from '@/platform/backButton/useBackPress';
import { CookiesService } from '@/platform/cookies/CookiesService';
import type { WebPageHandle } from '@/platform/webView/WebPage';
import { createStyles } from '@/theme/createStyles';

interface PageParams {
  readonly uri: string;
}
type SignIn = Parameters<typeof useCookiesForWebview>[0];

const TITLE = 'header:cozivo-orders';
const LEAVE = 'confirm-modal:back-to-home';

/** Returns a script that passes the customer's session to the page, after setting its cookie. */
function signInScript({ dataUser, accesstoken, expires, refreshtoken }: SignIn) {
  const data = JSON.stringify({ dataUser, accesstoken, expires, refreshtoken });
  const { ORIGIN_PLATFORM } = ZOVEcomCozivoCookieEnum;
  return [
    CookiesService.setCookie(ORIGIN_PLATFORM, ZOVEcomCozivoCookieValueEnum.WEBVIEW, toLifetime(expires)),
    `document.dispatchEvent(new MessageEvent("webviewAuth", { data: ${data} }))`,
  ].join(' \n');
}

interface PageProps extends Pick<ScreenProps, 'navigation'> {
  readonly uri: string;
  readonly signIn: SignIn;
}

/** Back navigation stays within the page; leaving it needs a confirmation. */
function OrdersPage({ navigation, uri, signIn }: PageProps) {
  const page = useRef<WebPageHandle>(null);
  const [isLeaving, setIsLeaving] = useState(false);
  const { cookies } = useCookiesForWebview({ ...signIn, customCookies: signInScript(signIn) });

  const goBackInPage = useCallback(() => page.current?.goBack(), []);
  useLayoutEffect(() => {
    const leaveButton = () => (
      <ZOVTouchable accessibilityLabel={LEAVE} onPress={() => setIsLeaving(true)} style={styles.leave}>
        <ZOVIcon name="brand" size={30} style={styles.icon} />
      </ZOVTouchable>
    );
    navigation.setParams({
      topBar: {
        title: { text: TITLE },
        onBackButtonPress: goBackInPage,
        rightButtons: [{ component: leaveButton }],
      },
    });
  }, [navigation, goBackInPage]);
  useBackPress(goBackInPage);

  return (
    <>
      <ZOVWebView ref={page} source={{ uri }} title={getText(TITLE)} injectedJavaScript={cookies} />
      <ZOVAlert
        v4
        isVisible={isLeaving}
        title={LEAVE}
        onConfirmText="common:confirm"
        onConfirm={goBack}
        onCancelText="common:cancel"
        onCancel={() => setIsLeaving(false)}
      />
    </>
  );
}

/** Page of the brand's site for ordering dishes, with the customer signed in. */
function CozivoOrdersPage({ navigation, route }: ScreenProps<PageParams>) {
  const signIn = useStorageInfoForWebview();
  const uri = route.params?.uri;
  const isComplete = Object.values(signIn).every(Boolean);
  return uri && isComplete ? <OrdersPage navigation={navigation} uri={uri} signIn={signIn} /> : null;
}

export const CozivoOrdersWebviewScreen = withBaseScreen<PageParams>(CozivoOrdersPage);

const styles = createStyles({
  leave: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$topBar.textColor' },
});
