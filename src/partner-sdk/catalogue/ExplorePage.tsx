/*
 * Shows the way into the catalogue as rows of cards for categories, price ranges and partners,
 * between two blocks of commerce content. useExplore supplies the lists, the flags and the
 * actions; ExplorePage draws the header, the loading state and the footers around them, and
 * Entries turns the same object into rows once loading has ended. Pressing a category, price or
 * partner card calls open with the section, the label and the link, while the "show all" entries
 * have actions of their own. A list that is empty draws no row, so an error can stand beside the
 * rows that did arrive.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { BagBottomMenu } from '../components/BagBottomMenu';
import { ErrorApi } from '../components/ErrorApi';
import { ContentLoading } from '../components/LoadingSticks';
import { isStandalone } from '../config/environments';
import { CommerceContent } from '../content/CommerceContent';
import { Button } from '../design-system/Button';
import { FilterCard } from '../design-system/FilterCard';
import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { VisitorFoot } from '../home/VisitorFoot';
import { useAuth } from '../providers/AuthProvider';
import { useOrbySelector } from '../store/hooks';
import { contentPage } from '../utils/content';
import { CatalogPartner } from './CatalogPartner';
import { useExplore } from './useExplore';

/**
 * Caps the category and partner rows; price ranges are not cut. With 7 categories the row has five
 * cards and then "Exibir todas as categorias"; with exactly 5 that extra card is left out.
 */
const MAX_SHOWN = 5;
const TILE = 120;

/**
 * The event map in the last argument is what lets addListener accept 'tabPress', which belongs to
 * the tab navigator and not to the events that each navigator has.
 */
type TabNavigation = NavigationProp<ParamListBase, string, undefined, any, object, { tabPress: { data: undefined } }>;

/** In the standalone app, pressing the current tab again scrolls its page to the top. */
function useTopOnTabPress() {
  // Null until the page's ScrollView mounts and again after it unmounts, hence the optional call
  // in the listener.
  const scroller = useRef<ScrollViewInstance>(null);
  const navigation = useNavigation<TabNavigation>();
  // The arrow function returns what addListener returns, the unsubscribe function, so React
  // removes the listener on unmount or when the navigation object changes. Adding braces without a
  // return would leak listeners.
  useEffect(
    () =>
      navigation.addListener('tabPress', () => {
        // The event also fires when the customer arrives from another tab. The page isn't focused
        // yet at that moment, so it keeps its scroll position; it moves only if it was already in
        // view.
        if (navigation.isFocused()) scroller.current?.scrollTo({ y: 0 });
      }),
    [navigation],
  );
  // The caller must attach this ref to its ScrollView, or the tab press has nothing to scroll.
  return scroller;
}

/** Entry page of the catalogue: categories, price ranges, partners and banners. */
export function ExplorePage() {
  const explore = useExplore();
  // Decides between the two footers: the bag menu needs a logged-in customer and VisitorFoot needs
  // a visitor, so they never appear together.
  const { isLogged } = useAuth();
  // In the standalone app the tab bar shows the bag.
  const hasBag = useOrbySelector(({ bag }) => isLogged && !isStandalone && bag.cartAmount > 0);
  const scroller = useTopOnTabPress();

  // With tabs the header has a title on the left and no back button. Without them the chevron is
  // the way out and calls explore.leave. Only the part below the header waits for loading, so
  // leaving and searching work in the meantime.
  return (
    <View style={styles.page}>
      <Header
        {...(explore.hasTabs
          ? { titleLeft: 'Explorar' }
          : { titleCenter: 'Explorar', iconLeft: { iconSource: 'chevron-left', onPress: explore.leave } as const })}
        iconRight={{ iconSource: 'search', onPress: explore.search }}
      />
      <ScrollView ref={scroller} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {explore.isLoading ? <ContentLoading /> : <Entries {...explore} />}
      </ScrollView>
      {hasBag && <BagBottomMenu />}
      {!isLogged && <VisitorFoot help="Precisa de ajuda? <br>Fale com a gente pelo chat." suffix="" />}
    </View>
  );
}

/**
 * Takes the whole result of useExplore as props, so a field renamed there must be renamed here
 * too. Labels serve as React keys and therefore have to be unique within their row.
 */
function Entries({
  content,
  childCategories,
  priceCarousel,
  partnersCarousel,
  partnersTitle,
  hasFailed,
  retry,
  open,
  openCategories,
  openPartners,
  openCatalogue,
}: ReturnType<typeof useExplore>) {
  return (
    <>
      <CommerceContent
        productOptions={content.productOptionsHeader}
        isLoading={false}
        contentPage={contentPage.EXPLORE}
      />
      {hasFailed && <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={retry} />}
      {childCategories.length > 0 && (
        <Row title="Categorias">
          {childCategories.slice(0, MAX_SHOWN).map(({ displayName, searchLink, ImageUrl }) => (
            <FilterCard
              key={displayName}
              origin="ExplorePage Categorias"
              text={displayName}
              image={ImageUrl ?? 'notFound'}
              imageNotFound={!ImageUrl}
              onPress={() => open('categorias', displayName, searchLink)}
            />
          ))}
          {childCategories.length > MAX_SHOWN && (
            <FilterCard origin="ExplorePage Categorias" text="Exibir todas as categorias" onPress={openCategories} />
          )}
        </Row>
      )}
      {priceCarousel.length > 0 && (
        <Row title="Preço">
          {priceCarousel.map(({ label, link }) => (
            <FilterCard
              key={label}
              origin="ExplorePage Preço"
              text={label}
              onPress={() => open('preco', label, link)}
            />
          ))}
        </Row>
      )}
      {partnersCarousel.length > 0 && (
        <Row title={partnersTitle}>
          {partnersCarousel.slice(0, MAX_SHOWN).map(({ label, link, partnerImgUrl }) => (
            <CatalogPartner
              key={label}
              label={label}
              image={partnerImgUrl}
              side={TILE}
              onPress={() => open('parceiros', label, link)}
              testID={`ExplorePage Parceiros ${label}`}
            />
          ))}
          <CatalogPartner
            label="Exibir todos"
            icon="store"
            side={TILE}
            onPress={openPartners}
            testID="ExplorePage Parceiros Exibir todos"
          />
        </Row>
      )}
      <CommerceContent
        productOptions={content.productOptionsFooter}
        isLoading={false}
        contentPage={contentPage.EXPLORE}
      />
      <View style={styles.action}>
        <Button
          text="Exibir todos os prêmios"
          iconRight
          iconSource="chevron-right"
          testID="ExplorePage btn Exibir todos os prêmios"
          onPress={openCatalogue}
        />
      </View>
    </>
  );
}

/**
 * The heading keeps its margin outside the horizontal ScrollView, while the cards get theirs from
 * the content container. That lets cards slide to the screen edge and still start in line with the
 * title.
 */
const Row = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <View style={styles.section}>
    <Text bold type="h4" role="heading" colorName="secondary" style={styles.title}>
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
