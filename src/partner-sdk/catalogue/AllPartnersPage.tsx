/*
 * Shows the partners from the product categories provider as a two-column grid of tiles. The page
 * holds no list of its own: it asks the provider to load when the list is empty, and again from
 * the error's retry button. Pressing a tile starts a shared catalogue query with the partner's
 * link and moves on to the search page, which receives the partner's label for its analytics.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigate } from '../services/navigation';
import { CatalogPartner } from './CatalogPartner';
import { useproductCategories } from './ProductCategoriesProvider';
import { useCatalogueQuery } from './useCatalogueQuery';

const PAGE = 'explorar-parceiros-troca';
const WIDEST = 200;

/** Lists every partner with prizes in the catalogue. */
export function AllPartnersPage() {
  const { partnersCarousel, getPriceAndPartners, loading, hasFailed } = useproductCategories();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { start } = useCatalogueQuery();
  // The 48 is the content's padding of 16 on both sides plus the column gap of 16. A window 390
  // wide gives tiles of 171, and one 500 wide would give 226 but is held at 200.
  const side = Math.min((useWindowDimensions().width - 48) / 2, WIDEST);

  useEffect(() => trackScreenView('page_view', 'explorar/parceiros-troca'), [trackScreenView]);
  // The partners aren't loaded yet when a link opened this page.
  const isMissing = partnersCarousel.length === 0;
  // Depends on whether the list is empty, not on the list itself, so a load that ends with no
  // partners doesn't by itself start another.
  useEffect(() => {
    if (isMissing) void getPriceAndPartners();
  }, [isMissing, getPriceAndPartners]);

  return (
    <View style={styles.page}>
      <Header
        titleCenter="Parceiros para trocar"
        iconLeft={{
          iconSource: 'chevron-left',
          onPress: () => {
            trackLogEvent(PAGE, 'clique:botao', 'voltar');
            goBackOrHome();
          },
        }}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text>
          Na Orby você encontra diversos parceiros para usar e trocar seus pontos orby. Toque para explorar os prêmios
          de cada parceiro.
        </Text>
        {loading && <LoadingSticks />}
        {hasFailed && (
          <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={() => void getPriceAndPartners()} />
        )}
        <View style={styles.grid}>
          {partnersCarousel.map(({ label, link, partnerImgUrl }) => (
            <CatalogPartner
              key={label}
              label={label}
              image={partnerImgUrl}
              side={side}
              onPress={() => {
                trackLogEvent(PAGE, 'clique:opcao', label);
                // Not awaited, so the search page opens at once instead of after the request.
                void start(label, link);
                navigate('Search', { analyticsCategory: label });
              }}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { gap: 20, padding: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 20 },
});
