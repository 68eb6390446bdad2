/*
 * Lists the partners' online stores as a grid of cards and leads to search, filter, sorting and
 * the page of a single store. The stores come from useAffiliates, while the header's labels come
 * from the catalogue's current choices. The analytics names arrive with the route and are used for
 * the filter and sorting events.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { HeaderFilter, useChoiceLabels } from '../catalogue/HeaderFilter';
import { OrderByModal } from '../catalogue/OrderByModal';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { BrandCard } from '../design-system/BrandCard';
import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigate, type PageProps } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { useAffiliates } from './InstitutionalProvider';

/**
 * Adds this route to the shared map of params, which is how navigate and PageProps know its type.
 * Including undefined allows opening the page without params, as the "Juntar orby" page does.
 */
declare module '../services/navigation' {
  interface RouteParams {
    JoinAllPartners: { readonly contentEventCategory?: string; readonly contentEventAction?: string } | undefined;
  }
}

/** Online stores where members earn points. */
export function JoinAllPartnersPage({ route }: PageProps<'JoinAllPartners'>) {
  // Without params both names become empty strings, so the events are still sent, only without a
  // category and an action.
  const { contentEventCategory = '', contentEventAction = '' } = route.params ?? {};
  const { trackLogEvent } = useAnalytics();
  const { data: stores, loading, retry } = useAffiliates();
  const labels = useChoiceLabels();
  const [isSorting, setSorting] = useState(false);

  // An error needs both the end of loading and missing stores. An empty list isn't missing: it is
  // truthy, so it shows the text about coming news instead of the retry button. Store names serve
  // as keys and must therefore be unique.
  return (
    <View style={styles.page}>
      <Header
        titleCenter="Navegue na Loja Orby"
        iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }}
        iconRight={{
          iconSource: 'search',
          onPress: () => navigate('Search', { analyticsCategory: 'resultado-busca' }),
        }}
      />
      <HeaderFilter
        {...labels}
        filterOnPress={() => {
          trackLogEvent(contentEventCategory, contentEventAction, 'filtrar');
          // Hands the category on, so that the filter page can report under the same one.
          navigate('Filter', { contentEventCategory });
        }}
        orderByOnPress={() => {
          trackLogEvent(contentEventCategory, contentEventAction, 'ordenar');
          setSorting(true);
        }}
      />
      <OrderByModal title="Ordenar" visible={isSorting} onClose={() => setSorting(false)} />
      {loading && <LoadingSticks />}
      {!loading && !stores && <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={retry} />}
      {stores && (
        <ScrollView contentContainerStyle={styles.grid}>
          {stores.map((partner) => (
            <BrandCard
              key={partner.name}
              imageUrl={partner.logoUrl}
              orbyConversionValue={partner.currency}
              accessibilityLabel={`${partner.name}, ${partner.currency} orby por real`}
              onPress={() => navigate('JoinPartner', { partner })}
            />
          ))}
          {stores.length === 0 && <Text>Aguarde, em breve teremos novidades!</Text>}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Used for both the grid's width and the space between cards. If only the space grew, two cards
 * would no longer fit side by side and each would take a row of its own.
 */
const GAP = 16;

/**
 * With ValuePx(156) equal to 156, the grid is 2 × 156 + 16 = 328 wide. The 156 has to follow the
 * width of BrandCard.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  // Two cards wide, so that a single one in the last row stands at the left.
  grid: {
    width: 2 * ValuePx(156) + GAP,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    gap: GAP,
    paddingVertical: 16,
  },
});
