/*
 * Shows a failure with a retry button and a way back to the start. Names for the analytics reports
 * are derived from the route's params, and the buttons run the callbacks found there or fall back
 * to plain navigation.
 */
import { useEffect } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import type { GenericErrorParams } from '../navigation/failureParams';
import { goBackOrHome, type PageProps } from '../services/navigation';
import { FailurePage } from './FailurePage';
import { useRestartFlow } from './useRestartFlow';

declare module '../services/navigation' {
  interface RouteParams {
    GenericError: GenericErrorParams | undefined;
  }
}

const NAME = 'ops-algo-deu-errado';

/**
 * `tagScreenView` is used unchanged and wins over `tag`. With only a `tag`, the category 'sacola'
 * gives the page 'sacola/ops-algo-deu-errado' and the category 'sacola:ops-algo-deu-errado'. With
 * neither, the screen view and the presses go unreported.
 */
function reportNames({ tagScreenView, tag, contentEventCategory = '' }: GenericErrorParams) {
  if (tagScreenView) return { page: tagScreenView, category: contentEventCategory };
  if (tag) return { page: `${contentEventCategory}/${NAME}`, category: `${contentEventCategory}:${NAME}` };
  return undefined;
}

/** Error page for a failure that can be retried. */
export function GenericErrorPage({ route: { params = {} } }: PageProps<'GenericError'>) {
  const { trackScreenView, trackLogEvent, trackAdjustEvent } = useAnalytics();
  const goToStart = useRestartFlow(params);
  const names = reportNames(params);

  useEffect(() => trackAdjustEvent('v5pkxe'), [trackAdjustEvent]);
  // `names` is a new object on each render. Depending on the string keeps the effect from
  // reporting the same view again.
  const page = names?.page;
  useEffect(() => {
    if (page) trackScreenView('page_view', page);
  }, [page, trackScreenView]);

  const press = (label: string, go: () => void) => () => {
    if (names) trackLogEvent(names.category, 'clique:botao', label);
    go();
  };
  return (
    <FailurePage title={params.title} message={params.message}>
      <Button text="Tentar novamente" onPress={press('tentar-novamente', params.tryAgain ?? goBackOrHome)} />
      <Button
        text="Voltar para o Início"
        buttonBackgroundColor="primaryLight"
        onPress={press('voltar-para-inicio', goToStart)}
      />
    </FailurePage>
  );
}
