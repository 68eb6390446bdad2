import { View } from 'react-native';

import { ZOVWebView } from '@/components/webView/ZOVWebView';
import { getText } from '@/core/getText';
import { sheet } from '@/theme/sheet';

import { ScreenHeader } from './ScreenHeader';

interface WebViewScreenProps {
  readonly route: { readonly params?: { readonly uri?: string; readonly title?: string; readonly html?: string } };
}

/** One web page under the title it was opened with. */
export function WebViewScreen({ route }: WebViewScreenProps) {
  const { uri = '', title = '', html } = route.params ?? {};
  return (
    <View style={styles.page}>
      <ScreenHeader title={title} />
      <ZOVWebView source={html ? { html } : { uri }} title={getText(title)} />
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' } });
