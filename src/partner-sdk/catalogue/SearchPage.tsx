import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import settings from '#settings';
import { useBackPress } from '@/platform/backButton/useBackPress';
import { maskTypedText } from '@/utils/maskTypedText';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { ErrorPrize } from '../components/ErrorPrize';
import { LoadingSticks } from '../components/LoadingSticks';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { IconButton } from '../design-system/IconButton';
import { Link } from '../design-system/Link';
import { SearchField } from '../design-system/SearchField';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { apiClient } from '../services/clients';
import { goBackOrHome, navigate } from '../services/navigation';
import { contentPage } from '../utils/content';
import { useCatalog } from './CatalogProvider';
import { useFilter } from './FilterProvider';
import { useproductCategories } from './ProductCategoriesProvider';
import { CatalogResult, ChoiceBar } from './ResultPage';
import { useSearchHistory } from './searchHistory';
import { SearchStart } from './SearchStart';
import { useSugestion } from './SugestionProvider';
import { Suggestions } from './Suggestions';
import { useCatalogueChoice } from './useCatalogueChoice';
import { useResetOnLeave } from './useResetOnLeave';

interface SearchParams {
  readonly analyticsCategory?: string;
  /** ID of a category in the catalogue, such as "ru-gift-cards". */
  readonly rootCategory?: string;
  readonly searchTerm?: string;
  /** Clears the query that an earlier page has left. */
  readonly startsEmpty?: boolean;
}

const none: SearchParams = {};
const { backgrounds, brands } = OrbyThemeDefault.colorsOrby;
const SHORTEST = 3;

/** Fetches the ID under which queries know a category. */
export async function getProductCategories(rootCategory: string) {
  const path = `products/categories?rootCategory=${encodeURIComponent(rootCategory)}`;
  const { data } = await apiClient.get<{ readonly dimensionId?: string | number } | undefined>(path);
  return data?.dimensionId;
}

/** Searches prizes by text, or shows the results of a filter selected on the previous page. */
export function SearchPage({ route: { params = none } }: { readonly route: { readonly params?: SearchParams } }) {
  const { analyticsCategory = 'resultado-busca' } = params;
  const { trackScreenView, trackLogEvent, trackAdjustEvent, analyticsRDEvent, sanitize } = useAnalytics();
  const { searchUrl, totalNumRecs, catalogData } = useCatalog();
  const { searchTerm } = useFilter();
  const { childCategories, getProductCategories: loadCategories } = useproductCategories();
  const { getSugestion, cleanSugestions } = useSugestion();
  const { begin, search, forget } = useCatalogueChoice();
  const { remember, ...history } = useSearchHistory();
  const nothingFound = useContentPage(contentPage.NOT_FOUND_EXPLORE);
  const [text, setText] = useState('');
  const [opensEmpty] = useState(
    params.startsEmpty || (searchUrl === 'search?' && !params.rootCategory && !params.searchTerm),
  );
  /** State of the request that resolves `rootCategory`. */
  const [lookup, setLookup] = useState<'running' | 'failed'>();
  const latestLookup = useRef(0);
  const hasSearched = searchUrl !== 'search?';

  /** Cancels the category lookup: its result must not replace a newer search. */
  const cancelLookup = () => {
    latestLookup.current++;
    setLookup(undefined);
  };
  const find = (term: string) => {
    Keyboard.dismiss();
    cleanSugestions();
    if (!term.trim()) return;
    trackLogEvent('explorar', 'interacao:busca', maskTypedText(term));
    trackScreenView('page_view', 'explorar/resultado-busca');
    trackAdjustEvent(settings.ORBY_SEARCH_EVENT);
    void search(term);
    void remember(term);
  };
  const run = (term: string) => {
    if (term.trim()) cancelLookup();
    find(term);
  };
  const repeatSearch = (term: string) => {
    setText(term);
    run(term);
  };
  const lookUp = async (name: string) => {
    const own = ++latestLookup.current;
    const id = await getProductCategories(name).catch(() => undefined);
    if (own !== latestLookup.current) return;
    setLookup(id ? undefined : 'failed');
    if (id) void begin('', `?N=${id}`);
  };
  const open = useEffectEvent(() => {
    trackScreenView('page_view', 'explorar/busca');
    analyticsRDEvent('screenView', { screenName: 'orby/busca' });
    if (childCategories.length === 0) void loadCategories();
  });
  useEffect(() => open(), []);
  // The page stays mounted when a link opens it again with new params.
  const [taken, setTaken] = useState<SearchParams>();
  if (taken !== params) {
    setTaken(params);
    setText(params.searchTerm ?? (params.startsEmpty ? '' : searchTerm));
    setLookup(params.rootCategory ? 'running' : undefined);
  }
  const follow = useEffectEvent(({ startsEmpty, rootCategory, searchTerm: wanted }: SearchParams) => {
    latestLookup.current++;
    if (startsEmpty) forget();
    if (rootCategory) void lookUp(rootCategory);
    else if (wanted) find(wanted);
  });
  useLayoutEffect(() => follow(params), [params]);
  useStatusBarColor(brands.primary);

  const leave = useCallback(() => {
    trackLogEvent('explorar', 'clique:botao:resultado-busca', 'voltar-para-explorar');
    goBackOrHome();
  }, [trackLogEvent]);
  useResetOnLeave(() => {
    latestLookup.current++;
    forget();
    cleanSugestions();
  });
  useBackPress(leave);

  const type = (typed: string) => {
    setText(typed);
    if (typed.length >= SHORTEST) void getSugestion(typed);
    else cleanSugestions();
  };
  const clear = () => {
    setText('');
    cancelLookup();
    forget();
    cleanSugestions();
    trackLogEvent('explorar', 'clique:botao:resultado-busca', 'apagar');
  };

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <IconButton iconSource="chevron-left" accessibilityLabel="Voltar" onPress={leave} />
        <View style={styles.field}>
          <SearchField
            autoFocus={opensEmpty}
            value={text}
            onChangeText={type}
            placeholder="Digite para buscar"
            placeholderTextColor={OrbyThemeDefault.colorsOrby.greys.grey5}
            returnKeyType="search"
            onSubmitEditing={() => run(text)}
            iconLeftPress={() => run(text)}
            iconRightHide={!text && !hasSearched}
            iconRightPress={clear}
          />
        </View>
      </View>
      <View style={styles.room}>
        <Suggestions onShowAll={() => run(text)} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {lookup === 'running' ? (
            <LoadingSticks label="Buscando os melhores prêmios..." />
          ) : lookup === 'failed' ? (
            <ErrorApi
              subtitle="Estamos com instabilidade em nossos sistemas da Orby, tente carregar novamente."
              hasButton
              buttonTitle="Tentar novamente"
              buttonAction={() => {
                setLookup('running');
                void lookUp(params.rootCategory!);
              }}
            />
          ) : hasSearched ? (
            <>
              <ChoiceBar contentEventCategory="explorar" contentEventAction="clique:botao:resultado-busca" />
              {catalogData.length > 0 && (
                <Text aria-live="polite" type="body2" colorName="grey5" style={styles.count}>
                  Foram encontrados {totalNumRecs} prêmios para sua busca.
                </Text>
              )}
              <CatalogResult
                contentEventCategory="explorar"
                contentEventAction="clique:botao:resultado-busca"
                analyticsCategory={sanitize(analyticsCategory)}
                origin="SearchPage"
                empty={
                  <>
                    <View style={styles.none}>
                      <ErrorPrize label={`Não foram encontrados resultados para ${searchTerm}`} />
                      <Link
                        text="Voltar para ”Explorar”"
                        onPress={() => {
                          trackLogEvent('explorar', 'clique:botao', 'voltar-para-explorar');
                          navigate('Explore');
                        }}
                      />
                    </View>
                    <CommerceContent
                      productOptions={nothingFound.productOptions}
                      isLoading={nothingFound.loading}
                      contentPage={contentPage.NOT_FOUND_EXPLORE}
                    />
                  </>
                }
              />
            </>
          ) : (
            <SearchStart
              {...history}
              clear={() => {
                trackLogEvent('explorar', 'clique:botao:busca', 'apagar-historico-busca');
                return history.clear();
              }}
              onSearch={repeatSearch}
              onCategory={(label, link) => {
                trackLogEvent('explorar', 'clique:opcao:busca', label);
                void begin(label, link);
              }}
              onAllCategories={() => {
                trackLogEvent('explorar', 'clique:opcao:busca', 'exibir-todas-categorias');
                navigate('Filter', { contentEventCategory: 'explorar' });
              }}
            />
          )}
        </ScrollView>
      </View>
    </View>
  );
}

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
  content: { gap: 16, paddingVertical: 16 },
  count: { marginHorizontal: 16 },
  none: { alignItems: 'center', gap: 8, padding: 16 },
});
