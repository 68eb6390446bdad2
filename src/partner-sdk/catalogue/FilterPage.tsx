/*
 * Lets the customer change a draft, made of the selected filters and the query url that matches
 * them, without touching the shared selection. A new draft url makes the provider load the filters
 * still available, which become the sections, and the crumbs with the links that remove a filter.
 * Choices come from a section or, for categories, through the route params when the categories
 * page returns. Only apply copies the draft to the shared filters and runs the query; closing the
 * page drops it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigate, type PageProps } from '../services/navigation';
import { FilterButton } from './FilterButton';
import { type Refinement, useFilter } from './FilterProvider';
import { FilterSection } from './FilterSection';
import { queryForTerm } from './searchResponse';
import { useCatalogueQuery } from './useCatalogueQuery';

/**
 * Merges this route into the navigation service's own parameter type, which is how
 * PageProps<'Filter'> learns its params. Undefined is allowed, so the page must cope with having
 * none.
 */
declare module '../services/navigation' {
  interface RouteParams {
    Filter: FilterParams | undefined;
  }
}

interface FilterParams {
  /**
   * Prefix of the page name in analytics: "busca" gives "busca/filtrar".
   */
  readonly contentEventCategory?: string;
  /**
   * Only the value 'Explore' makes a difference; it changes where closing leads.
   */
  readonly originPage?: string;
  /** Subcategory selected on the categories page, which returns to this page. */
  readonly chosen?: Refinement;
}

const { backgrounds, greys, status } = OrbyThemeDefault.colorsOrby;
const openExplore = () => navigate('Explore');

/** Edits a draft of the list's filters, which "Aplicar" applies. */
export function FilterPage({ route }: PageProps<'Filter'>) {
  // Read from the current params on each render, unlike the values below, which are kept from the
  // first render.
  const chosen = route.params?.chosen;
  // When the categories page returns here, it replaces the params with `chosen` alone.
  const [{ contentEventCategory = '', originPage }] = useState(route.params ?? {});
  const { trackScreenView, trackLogEvent, analyticsRDEvent } = useAnalytics();
  const shared = useFilter();
  const { searchTerm, filterNavigation, refinementCrumbs, loadingFilterSearch, hasFilterFailed } = shared;
  const { searchUrl, run } = useCatalogueQuery();
  // Query for the search term with no filter applied. Clearing the draft returns to it.
  const everything = queryForTerm(searchTerm);
  // Taken from the shared state once, on mount. The two fields must change together, since the url
  // is what applies the filters and the labels only show them. A bare 'search?' is swapped for the
  // query of the search term.
  const [draft, setDraft] = useState({
    filters: shared.filters,
    url: searchUrl === 'search?' ? everything : searchUrl,
  });

  const { searchWithinExchangeCategory: load } = shared;
  // Runs on mount and after each change of the draft url. The provider catches a failed request
  // itself, so nothing is left to handle here, and its load function keeps one identity, so it
  // doesn't trigger the effect again.
  useEffect(() => void load(draft.url), [draft.url, load]);
  // An effect event can read contentEventCategory without being a dependency, so the page view is
  // reported on mount and not again with each render.
  const open = useEffectEvent(() => {
    trackScreenView('page_view', `${contentEventCategory}/filtrar`);
    analyticsRDEvent('screenView', { screenName: 'orby/filtros' });
  });
  useEffect(() => open(), []);

  // Adds to the filters already chosen. The url already describes the combined selection, so it
  // replaces the draft's url instead of being appended: "?a=1" becomes "search?a=1".
  const choose = ({ label, url }: Refinement) =>
    setDraft(({ filters }) => ({ filters: [...filters, { label, url }], url: `search${url}` }));
  // The last refinement taken over from the params. It is compared by identity, so choosing the
  // same category again works if it arrives as a new object.
  const [taken, setTaken] = useState<Refinement>();
  // Updating state during render makes React render again at once, before the children show the
  // old draft. Recording the refinement first is what ends the loop: on the next pass chosen
  // equals taken and the block is skipped.
  if (chosen && chosen !== taken) {
    setTaken(chosen);
    choose(chosen);
  }
  // Changes only the draft; the list keeps its filters until the draft is applied.
  const clear = (label: string) => {
    trackLogEvent('filtrar', 'clique:opcao', label);
    setDraft({ filters: [], url: everything });
  };
  const remove = ({ label }: Refinement) => {
    // Crumbs come from the last response that loaded, and the label is the only link between them
    // and the draft.
    const crumb = refinementCrumbs.find((one) => one.label === label);
    // With one filter left, or without a crumb to remove it, the whole draft is cleared. With A
    // and B selected, removing A keeps B and takes the url from A's crumb, which the server built
    // for the selection without A.
    if (draft.filters.length === 1 || !crumb) clear(`limpar-${label}`);
    else {
      setDraft(({ filters }) => ({
        filters: filters.filter((one) => one.label !== label),
        url: `search${crumb.removeActionLink}`,
      }));
    }
  };
  // From there, a list that the customer hasn't asked for lies below.
  const leave = originPage === 'Explore' ? openExplore : goBackOrHome;
  // The device's back button leaves the page the same way as the close button, but without the
  // click event.
  useBackPress(leave);
  // Takes the draft as an argument because "Limpar Filtros" applies an empty one directly, whereas
  // the "Limpar" chip only empties the draft. The query isn't awaited: the page closes at once and
  // the list below shows the progress. Even when opened from Explore it goes back to that list,
  // since the customer has now asked for it.
  const apply = ({ filters, url }: typeof draft, label: string) => {
    trackLogEvent('filtrar', 'clique:botao', label);
    shared.setFilters(filters);
    void run(url);
    goBackOrHome();
  };

  return (
    <View style={styles.page}>
      <Header
        titleCenter="Filtrar"
        iconRight={{
          iconSource: 'times',
          small: true,
          // Discards the draft by leaving without a call to apply.
          onPress: () => {
            trackLogEvent('filtrar', 'clique:botao', 'fechar');
            leave();
          },
        }}
      />
      {draft.filters.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.chips}
          contentContainerStyle={styles.row}
        >
          <FilterButton
            text="Limpar"
            icon="trash"
            testID="Filter Limpar"
            color={status.errorLight}
            colorIcon={status.errorDark}
            textColor={status.errorDark}
            onPress={() => clear('limpar-filtros')}
          />
          {draft.filters.map((filter) => (
            <FilterButton
              key={filter.label}
              text={filter.label}
              icon="times-circle"
              accessibilityLabel={`Remover ${filter.label}`}
              // The link that removes one of several filters comes with the response for the current selection.
              disabled={draft.filters.length > 1 && (loadingFilterSearch || hasFilterFailed)}
              color={greys.grey5}
              colorIcon={greys.white}
              textColor={greys.white}
              onPress={() => remove(filter)}
            />
          ))}
        </ScrollView>
      )}
      <Separator style={styles.line} />
      {loadingFilterSearch ? (
        <LoadingSticks />
      ) : hasFilterFailed ? (
        <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={() => void load(draft.url)} />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            {filterNavigation.length === 0 && (
              <Text align="center">
                Você já adicionou todos os filtros possíveis, toque em ”Aplicar” para exibir os resultados.
              </Text>
            )}
            {filterNavigation.map((dimension) => (
              <FilterSection
                key={`${dimension.dimensionName} ${draft.url}`}
                dimension={dimension}
                contentEventCategory={contentEventCategory}
                onChoose={choose}
              />
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            <Button
              text="Aplicar"
              testID="Filter Aplicar"
              onPress={() => apply(draft, 'aplicar')}
              style={styles.button}
            />
            <Button
              text="Limpar Filtros"
              testID="Filter Limpar Filtros"
              onPress={() => apply({ filters: [], url: everything }, 'limpar-filtros')}
              style={[styles.button, styles.clear]}
              textStyle={styles.clearText}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  chips: { flexGrow: 0 },
  row: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  line: { height: 4 },
  content: { gap: 24, padding: 16 },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { width: 'auto', flex: 1 },
  clear: { backgroundColor: status.errorLight },
  clearText: { color: status.errorDark },
});
