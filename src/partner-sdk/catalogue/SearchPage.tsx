/*
 * Renders the search screen from one `useSearch` object, which supplies the field's text, the
 * lookup status, the history and the handlers for typing, submitting, clearing and leaving. The
 * field stays in the bar while the area below switches between a loading view, an error with
 * retry, `Results` and `SearchStart`. Suggestions come from their own provider and are laid over
 * that area, which is hidden meanwhile. `Results` reads the prizes from the catalogue provider
 * rather than from props, so the search and the list meet in shared state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { ErrorPrize } from '../components/ErrorPrize';
import { LoadingSticks } from '../components/LoadingSticks';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { HiddenText } from '../design-system/HiddenText';
import { IconButton } from '../design-system/IconButton';
import { Link } from '../design-system/Link';
import { SearchField } from '../design-system/SearchField';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { navigate, type PageProps } from '../services/navigation';
import { contentPage } from '../utils/content';
import { useCatalog } from './CatalogProvider';
import { useFilter } from './FilterProvider';
import { CatalogResult, ChoiceBar } from './ResultPage';
import { SearchStart } from './SearchStart';
import { useSugestion } from './SugestionProvider';
import { Suggestions } from './Suggestions';
import { type SearchParams, useSearch } from './useSearch';

/**
 * Adds this route to the shared `RouteParams`, from which `PageProps<'Search'>` takes its type.
 * The params may be undefined, so `SearchPage` needs a default.
 */
declare module '../services/navigation' {
  interface RouteParams {
    Search: SearchParams | undefined;
  }
}

/**
 * A constant keeps `params` the same object on every render of a route without params; a literal
 * in the signature would be a new one each time.
 */
const noParams: SearchParams = {};
const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

/** Searches prizes by text, or shows the results of a filter selected on the previous page. */
export function SearchPage({ route: { params = noParams } }: PageProps<'Search'>) {
  const search = useSearch(params);
  // Decided once, on the first render, and used for `autoFocus`. Without params or an earlier
  // search it is true and the keyboard opens; with `{ searchTerm: 'cafeteira' }` it is false.
  // `startsEmpty` forces true. New params for the mounted page don't change it.
  const [opensEmpty] = useState(
    params.startsEmpty || !(search.hasSearched || params.rootCategory || params.searchTerm),
  );
  // Must match the condition under which `Suggestions` renders something, or the page would be
  // hidden with nothing over it.
  const hasSuggestions = useSugestion().sugestions.length > 0;
  useStatusBarColor(brands.primary);

  // The lookup status is tested before `hasSearched`, so a running or failed lookup replaces
  // earlier results. The covered list is hidden by style and not unmounted, which keeps state such
  // as `isFiltered` in `Results`.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <HiddenText role="heading" type="h2">
          Buscar prêmios
        </HiddenText>
        <IconButton iconSource="chevron-left" accessibilityLabel="Voltar" onPress={search.leave} />
        <View style={styles.field}>
          <SearchField
            autoFocus={opensEmpty}
            value={search.text}
            onChangeText={search.type}
            placeholder="Digite para buscar"
            placeholderTextColor={greys.grey5}
            returnKeyType="search"
            onSubmitEditing={search.submit}
            iconLeftPress={search.submit}
            iconRightHide={!search.text}
            iconRightPress={search.clear}
          />
        </View>
      </View>
      <View style={styles.room}>
        <Suggestions onShowAll={search.submit} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          // Screen readers and keyboards would still reach what the suggestions cover.
          style={hasSuggestions && styles.covered}
          contentContainerStyle={styles.content}
        >
          {search.lookupStatus === 'running' ? (
            <LoadingSticks label="Buscando os melhores prêmios..." />
          ) : search.lookupStatus === 'failed' ? (
            <ErrorApi
              subtitle="Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente."
              hasButton
              buttonTitle="Tentar novamente"
              buttonAction={search.retryLookup}
            />
          ) : search.hasSearched ? (
            <Results listName={params.analyticsCategory} />
          ) : (
            <SearchStart history={search.history} onSearch={search.repeat} />
          )}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * The default covers pages opened without an `analyticsCategory`. A caller's own category, such as
 * 'produtos-recomendados', is used until the user filters.
 */
function Results({ listName = 'resultado-busca' }: { readonly listName: string | undefined }) {
  // `catalogData` decides whether the count is shown, but the number itself is `totalNumRecs`, not
  // the length of the loaded list.
  const { catalogData, totalNumRecs } = useCatalog();
  const { sanitize } = useAnalytics();
  // Goes from false to true and is reset only by a new mount, so from the first `onFilter` call
  // the list is reported as 'resultado-busca'.
  const [isFiltered, setFiltered] = useState(false);
  const event = { contentEventCategory: 'explorar', contentEventAction: 'clique:botao:resultado-busca' };

  return (
    <>
      <ChoiceBar {...event} onFilter={() => setFiltered(true)} />
      {catalogData.length > 0 && (
        <Text type="body2" colorName="grey5" style={styles.count}>
          Foram encontrados {totalNumRecs} prêmios para sua busca.
        </Text>
      )}
      <CatalogResult
        {...event}
        retryEventAction="clique:botao"
        analyticsCategory={isFiltered ? 'resultado-busca' : sanitize(listName)}
        origin="SearchPage"
        empty={<NoResult />}
      />
    </>
  );
}

/**
 * `Results` passes this as an element, so its hooks, including the one for the content page, run
 * only once `CatalogResult` renders it.
 */
function NoResult() {
  // The message names the term in the filter state, not the current text of the field.
  const { searchTerm } = useFilter();
  const { trackLogEvent } = useAnalytics();
  const { productOptions, loading } = useContentPage(contentPage.NOT_FOUND_EXPLORE);
  const openExplore = () => {
    trackLogEvent('explorar', 'clique:botao', 'voltar-para-explorar');
    navigate('Explore');
  };
  return (
    <>
      <View style={styles.empty}>
        <ErrorPrize label={`Não foram encontrados resultados para ${searchTerm}`} />
        <Link text="Voltar para ”Explorar”" iconRight icon="chevron-right" onPress={openExplore} />
      </View>
      <CommerceContent
        productOptions={productOptions}
        isLoading={loading}
        contentPage={contentPage.NOT_FOUND_EXPLORE}
      />
    </>
  );
}

/**
 * `room` holds both the list and the absolutely positioned suggestions, so these fill the space
 * below the bar and leave the field usable.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  bar: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: brands.primary,
  },
  field: { flex: 1 },
  room: { flex: 1 },
  covered: { display: 'none' },
  content: { gap: 16, paddingBottom: 16 },
  count: { marginHorizontal: 16 },
  empty: { alignItems: 'center', gap: 8, padding: 16 },
});
