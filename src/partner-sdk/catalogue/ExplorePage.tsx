import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { BagBottomMenu } from '../components/BagBottomMenu';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { isAlone } from '../config/environments';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { Button } from '../design-system/Button';
import { FilterCard } from '../design-system/FilterCard';
import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { VisitorFoot } from '../home/VisitorFoot';
import { useAuth } from '../providers/AuthProvider';
import { goBackOrHome, navigate } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { contentPage } from '../utils/content';
import { CatalogPartner } from './CatalogPartner';
import { useproductCategories } from './ProductCategoriesProvider';
import { useCatalogueChoice } from './useCatalogueChoice';

const MOST = 5;
const TILE = 120;

type TabNavigation = NavigationProp<ParamListBase, string, undefined, any, object, { tabPress: { data: undefined } }>;

/** In the standalone app, pressing the current tab again scrolls its page to the top. */
function useTopOnTabPress() {
  const scroller = useRef<ScrollViewInstance>(null);
  const navigation = useNavigation<TabNavigation>();
  useEffect(
    () =>
      navigation.addListener('tabPress', () => {
        if (navigation.isFocused()) scroller.current?.scrollTo({ y: 0 });
      }),
    [navigation],
  );
  return scroller;
}

/** Entry page of the catalogue: categories, price ranges, partners and banners. */
export function ExplorePage() {
  const { trackScreenView, trackLogEvent, trackAdjustEvent, analyticsRDEvent } = useAnalytics();
  const productCategories = useproductCategories();
  const { childCategories, priceCarousel, partnersCarousel, partnersTitle, loading, hasFailed } = productCategories;
  const { getProductCategories, getPriceAndPartners } = productCategories;
  const content = useContentPage(contentPage.EXPLORE);
  const { begin } = useCatalogueChoice();
  const { isLogged } = useAuth();
  // In the standalone app the tab bar shows the bag.
  const hasBag = useOrbySelector(({ bag }) => isLogged && !isAlone && bag.cartAmount > 0);
  const scroller = useTopOnTabPress();
  const title =
    isAlone && isLogged
      ? { titleLeft: 'Explorar' }
      : { titleCenter: 'Explorar', iconLeft: { iconSource: 'chevron-left', onPress: goBackOrHome } as const };

  const load = useEffectEvent(() => {
    void getProductCategories();
    if (priceCarousel.length === 0 || partnersCarousel.length === 0) void getPriceAndPartners();
    trackScreenView('page_view', 'explorar');
    trackAdjustEvent('r5hwqa');
    analyticsRDEvent('screenView', { screenName: 'orby/trocar-orby' });
  });
  useEffect(() => load(), []);
  const retry = () => {
    void getPriceAndPartners();
    if (childCategories.length === 0) void getProductCategories();
    if (content.hasFailed) content.reload();
  };

  useBackPress(
    useCallback(() => {
      // Signed-in members of the standalone app navigate with the tab bar; visitors have none.
      if (isAlone && isLogged) return;
      goBackOrHome();
      trackLogEvent('explorar', 'clique:botao', 'voltar');
    }, [isLogged, trackLogEvent]),
  );

  const open = (eventCategory: string, label: string, link: string) => () => {
    const kind = eventCategory === 'parceiros' ? 'parceiro' : 'categorias';
    trackLogEvent('explorar', 'clique:card:filtrar', `filtrar-por-${kind}:${label}`);
    analyticsRDEvent('interaction', {
      screenName: '/orby/explorar',
      eventCategory,
      eventAction: 'clicou',
      eventLabel: label,
    });
    void begin(label, link);
    navigate('Search', { analyticsCategory: label });
  };
  const showFilters = () => {
    trackLogEvent('explorar', 'clique:card:filtrar', 'filtrar-por-categorias:exibir-todas-categorias');
    void begin();
    navigate('Search', { analyticsCategory: 'resultado-busca' });
    navigate('Filter', { contentEventCategory: 'explorar', originPage: 'Explore' });
  };

  return (
    <View style={styles.page}>
      <Header
        {...title}
        iconRight={{
          iconSource: 'search',
          onPress: () => {
            trackLogEvent('explorar', 'clique:botao', 'pesquisar');
            navigate('Search', { analyticsCategory: 'resultado-busca', startsEmpty: true });
          },
        }}
      />
      <ScrollView ref={scroller} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CommerceContent
          productOptions={content.productOptionsHeader}
          isLoading={content.loading}
          contentPage={contentPage.EXPLORE}
        />
        {loading && <LoadingSticks />}
        {hasFailed && <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={retry} />}
        {childCategories.length > 0 && (
          <Row title="Categorias">
            {childCategories.slice(0, MOST).map(({ displayName, searchLink, ImageUrl }) => (
              <FilterCard
                key={displayName}
                origin="ExplorePage Categorias"
                text={displayName}
                image={ImageUrl ?? 'notFound'}
                imageNotFound={!ImageUrl}
                onPress={open('categorias', displayName, searchLink)}
              />
            ))}
            {childCategories.length > MOST && (
              <FilterCard origin="ExplorePage Categorias" text="Exibir todas as categorias" onPress={showFilters} />
            )}
          </Row>
        )}
        {priceCarousel.length > 0 && (
          <Row title="Preço">
            {priceCarousel.map(({ label, link }) => (
              <FilterCard key={label} origin="ExplorePage Preço" text={label} onPress={open('preco', label, link)} />
            ))}
          </Row>
        )}
        {partnersCarousel.length > 0 && (
          <Row title={partnersTitle}>
            {partnersCarousel.slice(0, MOST).map(({ label, link, partnerImgUrl }) => (
              <CatalogPartner
                key={label}
                label={label}
                image={partnerImgUrl}
                side={TILE}
                onPress={open('parceiros', label, link)}
                testID={`ExplorePage Parceiros ${label}`}
              />
            ))}
            <FilterCard
              origin="ExplorePage Parceiros"
              text="Exibir todos"
              onPress={() => {
                trackLogEvent('explorar', 'clique:card:filtrar', 'exibir-todos-parceiros');
                navigate('AllPartners');
              }}
            />
          </Row>
        )}
        <CommerceContent
          productOptions={content.productOptionsFooter}
          isLoading={content.loading}
          contentPage={contentPage.EXPLORE}
        />
        <View style={styles.action}>
          <Button
            text="Exibir todos os prêmios"
            iconRight
            iconSource="chevron-right"
            testID="ExplorePage btn Exibir todos os prêmios"
            onPress={() => {
              trackLogEvent('explorar', 'clique:botao', 'exibir-todos-premios');
              navigate('Catalog', {
                contentEventCategory: 'explorar',
                contentEventAction: 'clique:botao:lista-premios',
              });
            }}
          />
        </View>
      </ScrollView>
      {hasBag && <BagBottomMenu />}
      {!isLogged && <VisitorFoot help={'Precisa de ajuda? \nFale com a gente pelo chat.'} suffix="" />}
    </View>
  );
}

const Row = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <View style={styles.section}>
    <Text bold type="h3" role="heading" style={styles.title}>
      {title}
    </Text>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { gap: 24, paddingBottom: 24 },
  section: { gap: 12 },
  title: { marginHorizontal: 16 },
  row: { gap: 12, paddingHorizontal: 16 },
  action: { paddingHorizontal: 16 },
});
