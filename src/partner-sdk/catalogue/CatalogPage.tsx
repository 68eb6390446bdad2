/*
 * Shows the full prize list under the page's commerce content, with a bar for sorting and
 * filtering. The query and its results live in the shared catalogue state, so this page starts a
 * query when it opens, starts one again when it regains focus and finds the state cleared, and
 * hands reset to useResetOnLeave. Searching and filtering happen on other pages that work on the
 * same state, which is why focus matters here.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorPrize } from '../components/ErrorPrize';
import { ContentLoading } from '../components/LoadingSticks';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigate, type PageProps } from '../services/navigation';
import { contentPage } from '../utils/content';
import { CatalogResult, ChoiceBar } from './ResultPage';
import { useCatalogueQuery } from './useCatalogueQuery';
import { useResetOnLeave } from './useResetOnLeave';

declare module '../services/navigation' {
  interface RouteParams {
    Catalog: { readonly contentEventCategory?: string | undefined; readonly contentEventAction?: string } | undefined;
  }
}

const ACTION = 'clique:botao:lista-premios';

/** Lists all prizes. */
export function CatalogPage({ route }: PageProps<'Catalog'>) {
  // The page can be opened without parameters, and the category is then an empty string.
  const category = route.params?.contentEventCategory ?? '';
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { productOptions, loading } = useContentPage(contentPage.CATALOG);
  const { searchUrl, start, reset } = useCatalogueQuery();
  // Name of the list in analytics events. It changes once the user goes to filter, so later events
  // count as search results.
  const [listName, setListName] = useState('lista-premios');
  const isFocused = useIsFocused();
  // "search?" is what the catalogue provider holds at first and after a cleanup, so it means that
  // no query is set.
  const isDefaultSearch = searchUrl === 'search?';

  // On opening, this starts a load if a query is already set, because the results may belong to
  // another page. With no query it does nothing and leaves the load to the focus effect below, so
  // the two don't both start one.
  const loadList = useEffectEvent(() => void (isDefaultSearch || start()));
  useEffect(() => loadList(), []);
  // Leaving a search that was opened from this page clears the shared list, so it is loaded again.
  const listForgotten = useEffectEvent(() => void start());
  // Also makes the first load when the page opens with no query. While another page covers this
  // one isFocused is false, so a query cleared there is reloaded on return and not behind that
  // page. Both dependencies are booleans, so other changes of the query don't run it.
  useEffect(() => {
    if (isFocused && isDefaultSearch) listForgotten();
  }, [isFocused, isDefaultSearch]);
  useResetOnLeave(reset);
  useEffect(() => trackScreenView('page_view', 'explorar/lista-premios'), [trackScreenView]);

  return (
    <View style={styles.page}>
      <Header
        titleCenter="Prêmios para trocar"
        iconLeft={{
          iconSource: 'chevron-left',
          onPress: () => {
            trackLogEvent(category, ACTION, 'voltar');
            goBackOrHome();
          },
        }}
        iconRight={{
          iconSource: 'search',
          // Search opens with startsEmpty, unlike the partner tiles, which start a query before
          // they open it.
          onPress: () => {
            trackLogEvent(category, ACTION, 'buscar');
            navigate('Search', { analyticsCategory: 'resultado-busca', startsEmpty: true });
          },
        }}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ChoiceBar
          contentEventCategory={category}
          contentEventAction={ACTION}
          onFilter={() => setListName('resultado-busca')}
        />
        {loading ? (
          <ContentLoading label="Buscando os melhores prêmios..." />
        ) : (
          <>
            <CommerceContent productOptions={productOptions} isLoading={false} contentPage={contentPage.CATALOG} />
            <View style={styles.result}>
              <CatalogResult
                contentEventCategory={category}
                contentEventAction={ACTION}
                analyticsCategory={listName}
                origin="explore"
                empty={
                  <View style={styles.empty}>
                    <ErrorPrize label="Nenhum item encontrado para o filtro selecionado" />
                    <Button
                      text="Tentar outro filtro"
                      onPress={() => {
                        trackLogEvent(category, ACTION, 'tentar-outro-filtro');
                        // Passes the category on, so that events from the filter page can carry
                        // the same one.
                        navigate('Filter', { contentEventCategory: category });
                      }}
                    />
                  </View>
                }
              />
            </View>
          </>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { paddingBottom: 24 },
  result: { marginTop: 16 },
  empty: { gap: 16, padding: 16 },
});
