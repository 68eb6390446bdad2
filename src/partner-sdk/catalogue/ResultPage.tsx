/*
 * Holds the parts that pages with a prize list share: the bar that opens filters and sorting, and
 * the result below it. Both work on the current query from useCatalogueQuery, so a new order or a
 * retry runs the same url again. CatalogResult then picks one view from the catalogue's state.
 */
import { type ReactNode, useState } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { ContentLoading } from '../components/LoadingSticks';
import { navigate } from '../services/navigation';
import { CatalogList, type CatalogListProps } from './CatalogList';
import { useCatalog } from './CatalogProvider';
import { HeaderFilter, useChoiceLabels } from './HeaderFilter';
import { OrderByModal } from './OrderByModal';
import { useCatalogueQuery } from './useCatalogueQuery';

interface ChoiceBarProps extends Pick<CatalogListProps, 'contentEventCategory' | 'contentEventAction'> {
  /** Called before the filters open. */
  readonly onFilter: () => void;
}

/** Filter and sort buttons of a list. */
export function ChoiceBar({ contentEventCategory, contentEventAction, onFilter }: ChoiceBarProps) {
  // Local to the bar, as the sheet opens over the page, whereas the filters are a page of their
  // own.
  const [isSorting, setSorting] = useState(false);
  const { trackLogEvent } = useAnalytics();
  const { searchUrl, run } = useCatalogueQuery();
  return (
    <>
      <HeaderFilter
        {...useChoiceLabels()}
        filterOnPress={() => {
          onFilter();
          trackLogEvent(contentEventCategory, contentEventAction, 'filtrar');
          navigate('Filter', { contentEventCategory });
        }}
        orderByOnPress={() => {
          trackLogEvent(contentEventCategory, contentEventAction, 'ordenar');
          setSorting(true);
        }}
      />
      <OrderByModal
        visible={isSorting}
        contentEventCategory={contentEventCategory}
        onClose={(chosen) => {
          setSorting(false);
          // Dismissing the sheet passes no order, so the list isn't queried again. A chosen order
          // goes along explicitly, because the value in this render is still the old one.
          if (chosen) void run(searchUrl, chosen);
        }}
      />
    </>
  );
}

interface CatalogResultProps extends CatalogListProps {
  /** Shown when no prize matches. */
  readonly empty: ReactNode;
  /** Action name of a retry in analytics events. */
  readonly retryEventAction?: string;
}

/** Result of the current catalogue query: loading, failed, empty or a list of prizes. */
export function CatalogResult({ empty, retryEventAction, ...list }: CatalogResultProps) {
  const { catalogData, isLoadingCatalog, hasLoaded, hasFailed } = useCatalog();
  const { searchUrl, run } = useCatalogueQuery();
  const { trackLogEvent } = useAnalytics();
  // The order of these checks matters. Prizes come first, so a list already on screen stays there
  // while more loads or after a failure; the loading and error views appear only when there is
  // nothing to show.
  if (catalogData.length > 0) return <CatalogList {...list} />;
  if (isLoadingCatalog) return <ContentLoading label="Buscando os melhores prêmios..." />;
  if (hasFailed) {
    return (
      <ErrorApi
        subtitle="Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente."
        hasButton
        buttonTitle="Tentar novamente"
        buttonAction={() => {
          // Without an action name for the retry, the event uses the list's own.
          trackLogEvent(list.contentEventCategory, retryEventAction ?? list.contentEventAction, 'tentar-novamente');
          void run(searchUrl);
        }}
      />
    );
  }
  // Before the first load has finished there is no result yet, so nothing is drawn and the empty
  // message doesn't flash up.
  return hasLoaded ? empty : null;
}
