/*
 * Drives the catalogue's entry page: loads its categories, price ranges and partners, reports
 * analytics events and leads on to the search, filter, partner and catalogue pages. Opening an
 * entry first starts its query through `useCatalogueQuery` and then navigates, so the search page
 * finds the query already set. Loading happens when the page gains focus and again in `retry`, and
 * it skips lists that are already filled.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isStandalone } from '../config/environments';
import { useContentPage } from '../content/ProductOptionsProvider';
import { useAuth } from '../providers/AuthProvider';
import { goBackOrHome, navigate } from '../services/navigation';
import { contentPage } from '../utils/content';
import { useproductCategories } from './ProductCategoriesProvider';
import { useCatalogueQuery } from './useCatalogueQuery';

/**
 * A tuple rather than a plain array, so that TypeScript accepts it spread into the leading
 * arguments of `trackLogEvent`.
 */
const FILTER_EVENT = ['explorar', 'clique:card:filtrar'] as const;

/** Content and actions of the catalogue's entry page. */
export function useExplore() {
  const { trackScreenView, trackLogEvent, trackAdjustEvent, analyticsRDEvent } = useAnalytics();
  const { getProductCategories, getPriceAndPartners, loading, hasFailed, ...entries } = useproductCategories();
  const { childCategories, priceCarousel, partnersCarousel } = entries;
  const content = useContentPage(contentPage.EXPLORE);
  const { start } = useCatalogueQuery();
  const { isLogged } = useAuth();
  // Signed-in members of the standalone app navigate with the tab bar; visitors have none.
  const hasTabs = isStandalone && isLogged;

  // Reported per mount, since the effect below has no dependencies; regaining focus doesn't report
  // the page again.
  const reportOpening = useEffectEvent(() => {
    trackScreenView('page_view', 'explorar');
    trackAdjustEvent('r5hwqa');
    analyticsRDEvent('screenView', { screenName: 'orby/trocar-orby' });
  });
  useEffect(() => reportOpening(), []);

  const loadMissing = () => {
    if (childCategories.length === 0) void getProductCategories();
    // One request serves both carousels, so either being empty is enough to repeat it.
    if (priceCarousel.length === 0 || partnersCarousel.length === 0) void getPriceAndPartners();
  };
  // The standalone app's tab stays mounted: returning to it retries what has failed.
  const isFocused = useIsFocused();
  // An effect event reads the lists of the latest render without making them dependencies. The
  // effect thus reruns when the focus changes, not when a list arrives.
  const handleFocus = useEffectEvent(loadMissing);
  useEffect(() => {
    if (isFocused) handleFocus();
  }, [isFocused]);

  const leave = useCallback(() => {
    if (hasTabs) return;
    goBackOrHome();
    trackLogEvent('explorar', 'clique:botao', 'voltar');
  }, [hasTabs, trackLogEvent]);
  useBackPress(leave);

  const reportPress = (eventCategory: string, eventLabel: string) =>
    analyticsRDEvent('interaction', {
      screenName: '/orby/explorar',
      eventCategory,
      eventAction: 'clicou',
      eventLabel,
    });

  return {
    ...entries,
    content,
    // A reload keeps the current entries visible.
    isLoading: content.loading || (loading && (childCategories.length === 0 || priceCarousel.length === 0)),
    hasFailed,
    hasTabs,
    leave,
    retry() {
      loadMissing();
      if (content.hasFailed) content.reload();
    },
    search() {
      trackLogEvent('explorar', 'clique:botao', 'pesquisar');
      // `startsEmpty` makes `useSearch` drop the query that an earlier page has left.
      navigate('Search', { analyticsCategory: 'resultado-busca', startsEmpty: true });
    },
    /** Opens the prizes of a category, price range or partner. */
    open(kind: 'categorias' | 'preco' | 'parceiros', label: string, link: string) {
      // Price ranges are logged under `filtrar-por-categorias` too; `reportPress` receives the
      // kind itself and so keeps all three apart.
      trackLogEvent(...FILTER_EVENT, `filtrar-por-${kind === 'parceiros' ? 'parceiro' : 'categorias'}:${label}`);
      reportPress(kind, label);
      void start(label, link);
      navigate('Search', { analyticsCategory: label });
    },
    openCategories() {
      trackLogEvent(...FILTER_EVENT, 'filtrar-por-categorias:exibir-todas-categorias');
      // Without a label and link, this clears the filters and queries all prizes.
      void start();
      navigate('Search', { analyticsCategory: 'resultado-busca' });
      navigate('Filter', { contentEventCategory: 'explorar', originPage: 'Explore' });
    },
    openPartners() {
      trackLogEvent(...FILTER_EVENT, 'exibir-todos-parceiros');
      navigate('AllPartners');
    },
    openCatalogue() {
      trackLogEvent('explorar', 'clique:botao', 'exibir-todos-premios');
      reportPress('todos_premios', 'exibir_todos');
      navigate('Catalog', { contentEventCategory: 'explorar', contentEventAction: 'clique:botao:lista-premios' });
    },
  };
}
