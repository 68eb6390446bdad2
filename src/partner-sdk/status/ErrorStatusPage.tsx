import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { isStandalone } from '../config/environments';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';
import { useParams } from '../providers/ParamsProvider';
import { goBackOrHome, type PageProps } from '../services/navigation';

declare module '../services/navigation' {
  interface RouteParams {
    ErrorStatus: ErrorStatusParams | undefined;
  }
}

const TITLE = 'Erro inesperado 😵';

/** Empty fields use the defaults. */
export interface ErrorStatusParams {
  /** Shows a title and a back button. */
  readonly headerVisible?: boolean;
  readonly headerTitle?: string | null;
  readonly title?: string | null;
  readonly subtitle?: string | null;
  readonly buttonText?: string | null;
  /** Action of the button. By default it leaves the programme, or goes back in the standalone app. */
  readonly redirect?: (() => void) | null;
  /** Action of the back button; same as the button by default. */
  readonly goBack?: (() => void) | null;
}

/** Returns the default action: leaves the programme, or goes back in the standalone app, which has no host. */
export const getExitHandler = (isOwnApp: boolean, leaveProgramme: () => void) =>
  isOwnApp ? goBackOrHome : leaveProgramme;

/** Error page for a visit that can't continue. */
export function ErrorStatusPage({ route }: PageProps<'ErrorStatus'>) {
  const { onGoBack } = useParams();
  const { trackScreenView } = useAnalytics();
  // A later failure returns to this page if it is still on the stack, and replaces its text.
  const params = route.params ?? {};
  const { redirect } = params;
  const leave = useCallback(() => (redirect ?? getExitHandler(isStandalone, onGoBack))(), [redirect, onGoBack]);

  useEffect(() => trackScreenView('page_view', TITLE), [trackScreenView]);
  useBackPress(leave);

  return (
    <View style={styles.page}>
      {params.headerVisible ? (
        <Header
          titleCenter={params.headerTitle || ' '}
          iconLeft={{ iconSource: 'chevron-left', onPress: () => (params.goBack ?? leave)() }}
        />
      ) : (
        <Header />
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <ErrorApi
          title={params.title || TITLE}
          subtitle={
            params.subtitle || 'Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente.'
          }
        />
        <Button text={params.buttonText || 'Entendi'} onPress={leave} style={styles.button} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  button: { width: 'auto', minWidth: '60%', marginTop: 24 },
});
