import { useEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVWebView } from '@/components/webView/ZOVWebView';
import { getText } from '@/core/getText';

interface Params {
  readonly uri: string;
  /** A text key or a text. */
  readonly title: string;
  /** A page given as text, shown instead of the address. */
  readonly html: string;
}

/** One web page under the title it was opened with. */
export const WebViewScreen = withBaseScreen(({ navigation, route }: ScreenProps<Params>) => {
  const { uri = '', title, html } = route.params ?? {};

  useEffect(() => {
    navigation.setParams({ topBar: { visible: true, hideOnScroll: false, title: { text: getText(title) } } });
  }, [navigation, title]);

  return <ZOVWebView source={html ? { html } : { uri }} title={getText(title)} />;
});
