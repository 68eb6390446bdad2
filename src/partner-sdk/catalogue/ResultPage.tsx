import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { navigate } from '../services/navigation';
import { CatalogList, type CatalogListProps } from './CatalogList';
import { useCatalog } from './CatalogProvider';
import { HeaderFilter, useChoiceLabels } from './HeaderFilter';
import { OrderByModal } from './OrderByModal';
import { useCatalogueChoice } from './useCatalogueChoice';

type ChoiceBarProps = Pick<CatalogListProps, 'contentEventCategory' | 'contentEventAction'>;

/** Filter and sort buttons of a list. */
export function ChoiceBar({ contentEventCategory, contentEventAction }: ChoiceBarProps) {
  const [isSorting, setSorting] = useState(false);
  const { trackLogEvent } = useAnalytics();
  const { searchUrl, show } = useCatalogueChoice();
  return (
    <>
      <HeaderFilter
        {...useChoiceLabels()}
        filterOnPress={() => {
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
          if (chosen) void show(searchUrl, chosen);
        }}
      />
    </>
  );
}

interface CatalogResultProps extends CatalogListProps {
  /** Shown when no prize matches. */
  readonly empty: ReactNode;
}

/** Result of the current catalogue query: loading, failed, empty or a list of prizes. */
export function CatalogResult({ empty, ...list }: CatalogResultProps) {
  const { catalogData, isLoadingCatalog, hasAnswered, hasFailed } = useCatalog();
  const { searchUrl, show } = useCatalogueChoice();
  const { trackLogEvent } = useAnalytics();
  if (catalogData.length > 0) return <CatalogList {...list} />;
  if (isLoadingCatalog) {
    return (
      <View style={styles.loading}>
        <LoadingSticks label="Buscando os melhores prêmios..." />
      </View>
    );
  }
  if (hasFailed) {
    return (
      <ErrorApi
        subtitle="Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente."
        hasButton
        buttonTitle="Tentar novamente"
        buttonAction={() => {
          trackLogEvent(list.contentEventCategory, list.contentEventAction, 'tentar-novamente');
          void show(searchUrl);
        }}
      />
    );
  }
  return hasAnswered ? empty : null;
}

const styles = StyleSheet.create({ loading: { height: 320 } });
