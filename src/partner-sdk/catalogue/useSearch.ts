import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import settings from '#settings';
import { useBackPress } from '@/platform/backButton/useBackPress';
import { focusTop } from '@/platform/focus/keepFocus';
import { screenReader } from '@/platform/screenReader/screenReader';
import { maskTypedText } from '@/utils/maskTypedText';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { goBackOrHome } from '../services/navigation';
import { useCatalog } from './CatalogProvider';
import { useFilter } from './FilterProvider';
import { useproductCategories } from './ProductCategoriesProvider';
import { useSearchHistory } from './searchHistory';
import { useSugestion } from './SugestionProvider';
import { useCatalogueQuery } from './useCatalogueQuery';
import { useCategoryLookup } from './useCategoryLookup';
import { useResetOnLeave } from './useResetOnLeave';

export interface SearchParams {
  /** Name of the result list in analytics events. */
  readonly analyticsCategory?: string;
  /** ID of a category in the catalogue, such as "ru-gift-cards". */
  readonly rootCategory?: string;
  readonly searchTerm?: string;
  /** Sent along with a search term by the links of content pages. */
  readonly setDidSearch?: boolean;
  /** Clears the query that an earlier page has left. */
  readonly startsEmpty?: boolean;
}

const MIN_SUGGESTION_LENGTH = 3;
const RESULTS = 'clique:botao:resultado-busca';

/** State and actions of the search page. */
export function useSearch(params: SearchParams) {
  const { trackScreenView, trackLogEvent, trackAdjustEvent, analyticsRDEvent } = useAnalytics();
  const { searchTerm } = useFilter();
  const { childCategories, getProductCategories } = useproductCategories();
  const { getSugestion, cleanSugestions } = useSugestion();
  const { searchUrl, start, search, reset } = useCatalogueQuery();
  const { add: addToHistory, ...history } = useSearchHistory();
  const lookup = useCategoryLookup((link) => void start('', link));
  const [text, setText] = useState('');
  // The page stays mounted when a link opens it again with new params.
  const [appliedParams, setAppliedParams] = useState<SearchParams>();
  if (appliedParams !== params) {
    setAppliedParams(params);
    setText(params.searchTerm ?? (params.startsEmpty ? '' : searchTerm));
  }
  const hasSearched = searchUrl !== 'search?';
  useSpokenResult();

  const reportResults = () => {
    trackScreenView('page_view', 'explorar/resultado-busca');
    trackAdjustEvent(settings.ORBY_SEARCH_EVENT);
  };
  const find = (typed: string) => {
    const term = typed.trim() && typed;
    cleanSugestions();
    if (term) {
      trackLogEvent('explorar', 'interacao:busca', maskTypedText(term));
      void addToHistory(term);
    }
    void search(term);
    reportResults();
  };

  const open = useEffectEvent(() => {
    trackScreenView('page_view', 'explorar/busca');
    analyticsRDEvent('screenView', { screenName: 'orby/busca' });
    if (childCategories.length === 0) void getProductCategories();
  });
  // A layout effect like the next one, so that the page itself is reported before its results.
  useLayoutEffect(() => open(), []);

  const applyParams = useEffectEvent(({ startsEmpty, rootCategory, searchTerm: term }: SearchParams) => {
    lookup.cancel();
    if (startsEmpty) reset();
    if (rootCategory) void lookup.start(rootCategory);
    else if (term) find(term);
    else if (hasSearched && !startsEmpty) reportResults();
  });
  // A layout effect, so that the first frame doesn't show the previous results.
  useLayoutEffect(() => applyParams(params), [params]);

  useResetOnLeave(() => {
    lookup.cancel();
    reset();
    cleanSugestions();
  });
  const leave = useCallback(() => {
    trackLogEvent('explorar', RESULTS, 'voltar-para-explorar');
    goBackOrHome();
  }, [trackLogEvent]);
  useBackPress(leave);

  const submit = (term: string) => {
    Keyboard.dismiss();
    focusTop();
    lookup.cancel();
    find(term);
  };
  return {
    text,
    history,
    hasSearched,
    lookupStatus: lookup.status,
    retryLookup: () => void lookup.start(params.rootCategory ?? ''),
    type(typed: string) {
      setText(typed);
      if (typed.length >= MIN_SUGGESTION_LENGTH) void getSugestion(typed);
      else cleanSugestions();
    },
    submit: () => submit(text),
    repeat(term: string) {
      setText(term);
      submit(term);
    },
    clear() {
      setText('');
      lookup.cancel();
      reset();
      cleanSugestions();
      trackLogEvent('explorar', RESULTS, 'apagar');
    },
    leave() {
      leave();
      trackLogEvent('explorar', 'clique:botao', 'voltar');
    },
  };
}

/** Announces the number of results to screen readers. Further pages are silent. */
function useSpokenResult() {
  const { isLoadingCatalog, hasLoaded, offset, totalNumRecs } = useCatalog();
  const hasNewResult = hasLoaded && !isLoadingCatalog && offset === 0;
  const announce = useEffectEvent(() =>
    screenReader.announce(
      totalNumRecs > 1 ? `${totalNumRecs} prêmios encontrados` : `${totalNumRecs || 'Nenhum'} prêmio encontrado`,
    ),
  );
  useEffect(() => {
    if (hasNewResult) announce();
  }, [hasNewResult]);
}
