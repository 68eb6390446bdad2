import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { requestSystemPermission } from '@/platform/permissions/permissions';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { WebFrame } from './WebFrame';

declare module '../services/navigation' {
  interface RouteParams {
    WebView: WebViewParams | undefined;
  }
}

export interface WebViewParams {
  readonly uri?: string;
  readonly titlePage?: string;
  /** Page that opened this one, for analytics. */
  readonly analyticsPreviousPage?: string | undefined;
  /**
   * Requests camera and microphone. Android grants them to a web page only if the app has them. Links in content never
   * set this.
   */
  readonly requestPermissions?: boolean;
  readonly allowsInlineMediaPlayback?: boolean;
  /** Loads the address unchanged, so that the cache may answer. */
  readonly disabledCache?: boolean;
}

const exchanges = ['/orby/minhastrocas/', '/orby/minhastrocas/detalhes'];

export function WebViewPage({ route }: PageProps<'WebView'>) {
  const params = route.params ?? {};
  const { uri, titlePage = '', analyticsPreviousPage, allowsInlineMediaPlayback, disabledCache } = params;
  const { trackScreenView, trackLogEvent, analyticsRDEvent } = useAnalytics();
  const [openedAt] = useState(() => Date.now());
  // Unmounts the page when it loses focus, which stops media and the camera.
  const isFocused = useIsFocused();

  const start = useEffectEvent(async () => {
    if ('analyticsPreviousPage' in params) {
      trackScreenView('page_view', analyticsPreviousPage ? `${analyticsPreviousPage}/${titlePage}` : titlePage);
      if (exchanges.includes(analyticsPreviousPage ?? '')) {
        analyticsRDEvent('screenView', { screenName: '/orby/ajuda' });
      }
    }
    if (params.requestPermissions && Platform.OS === 'android') {
      await requestSystemPermission('MICROPHONE');
      await requestSystemPermission('CAMERA');
    }
  });
  useEffect(() => {
    // The page works without the permissions.
    start().catch(() => {});
  }, []);

  const leave = () => {
    trackLogEvent(titlePage, 'clique:botao', 'voltar');
    goBackOrHome();
  };

  if (!uri || !isFocused) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      <Header titleCenter={titlePage} iconLeft={{ iconSource: 'chevron-left', onPress: leave }} />
      <WebFrame
        uri={disabledCache ? uri : `${uri}?${openedAt}`}
        title={titlePage}
        allowsInlineMediaPlayback={allowsInlineMediaPlayback}
        mayUseCamera={params.requestPermissions}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});
