/*
 * Turns the blocks of a content page into components and gives the prize lists their press
 * handlers. A block's name picks a function from `drawings`, which gets the block's configuration
 * and returns a component or a falsy value. `openPrize` clears the shared prize details before it
 * navigates, and both handlers report to analytics before they open a page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import settings from '#settings';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { BrandCardCarousel } from '../components/BrandCardCarousel';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { previewOf } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { push } from '../services/navigation';
import { Banner } from './Banner';
import type { BlockKind, Configuration, ContentBlock, RecommendedPrize } from './ContentBlock';
import { reportedPrize, ServiceList } from './ServiceList';
import { SimpleBanner } from './SimpleBanner';
import { WebContent } from './WebContent';

interface CommerceContentProps {
  readonly productOptions: readonly ContentBlock[];
  readonly isLoading: boolean;
  /** Kind of page, such as "home", or a content ID. */
  readonly contentPage: string;
}

/**
 * Analytics category by kind of page. For a page without an entry, `openCatalogue` logs an empty
 * category and passes undefined to the catalogue.
 */
const categories: Partial<Record<string, string>> = {
  home: 'home',
  pdp: 'página-detalhe-produto',
  explore: 'explorar',
  'not-found-explore': 'erro-nao-encontrado-explorar',
  catalog: 'catalogo',
  joinOrby: 'junte-orby',
};

/** Analytics events for a press on a prize, by kind of page. */
const pressReports: Partial<Record<string, { log: [category: string, action: string]; screenName: string }>> = {
  home: { log: ['home', 'clique:card-produto:home'], screenName: '/orby/home' },
  explore: { log: ['explore', 'clique:card-produto:explore'], screenName: '/orby/trocar-orby' },
};

/** Renders the blocks of a content page. Skips blocks of an unknown kind or without the fields they need. */
export function CommerceContent({ productOptions, isLoading, contentPage }: CommerceContentProps) {
  const { productsUrl } = useApiConfig().config;
  const { analyticsRDEvent, trackLogEvent, trackAdjustEvent } = useAnalytics();
  const { setProductDetail, setProductDetailFormatted } = useProductDetail();

  // One collection name serves the whole page: the first non-empty title among its prize lists.
  // With the titles undefined, "Novos" and "Casa", presses are reported under "Novos".
  const names = productOptions.map((block) =>
    block.name === '_OrbyManualProductRecommendation' ? block.configuration?.displayCollectionName : undefined,
  );
  const collectionName = names.find(Boolean) ?? '';

  const openPrize = (prize: RecommendedPrize, index = 0) => {
    // Otherwise the page would show the previous prize until the new one is loaded.
    setProductDetailFormatted([]);
    // Clears both forms of the details, since they live in a provider and outlast the page that
    // filled them.
    setProductDetail({});
    // "pdp" gets only this event, because `pressReports` has no entry for it. "home" and "explore"
    // get this one and also the two events below.
    if (['explore', 'home', 'pdp'].includes(contentPage)) {
      analyticsRDEvent('interaction', {
        eventCategory: `vitrine_${collectionName}`,
        eventAction: 'clicou',
        eventLabel: 'produto',
      });
    }
    const report = pressReports[contentPage];
    if (report) {
      trackLogEvent(...report.log, prize.displayName ?? '');
      analyticsRDEvent('interaction', {
        screenName: report.screenName,
        ...reportedPrize(prize, index, collectionName),
      });
    }
    trackAdjustEvent(settings.ORBY_RECOMMENDATION_EVENT);
    // The details were just cleared, so the preview passes on the data that the list already holds
    // about the prize.
    push('ProductDetail', { id: prize.id, preview: previewOf(prize, prize.thumbImageURLs) });
  };

  const openCatalogue = () => {
    const contentEventCategory = categories[contentPage];
    const from = contentPage === 'home' || contentPage === 'explore' ? contentPage : 'resultado-busca';
    trackLogEvent(contentEventCategory ?? '', `clique:botao:${from}`, 'ver-zure-produtos-carrossel');
    // The catalogue's action sets only "home" apart, while the log above also names "explore". A
    // press on "explore" logs `clique:botao:explore` and passes on `clique:botao:resultado-busca`.
    push('Catalog', {
      contentEventCategory,
      contentEventAction: `clique:botao:${contentPage === 'home' ? 'home' : 'resultado-busca'}`,
    });
  };

  // The mapped type demands a function for every `BlockKind`, so a kind added to `ContentBlock.ts`
  // doesn't compile until it is handled here. The two banners and the prize list also wait for
  // `productsUrl`, the prefix of their picture paths. It is empty in the initial configuration, so
  // these blocks appear once the loaded one provides it.
  const drawings: { [Kind in BlockKind]: (configuration: Configuration<Kind>) => ReactNode } = {
    _OrbyBannerCarousel: ({ slides = [] }) =>
      !!productsUrl && slides.length > 0 && <Banner slides={slides} contentPage={contentPage} />,
    _OrbyManualProductRecommendation: (banner) =>
      !!productsUrl &&
      !!banner.products?.length && (
        <ServiceList banner={banner} handlePressServiceCard={openPrize} handlePressMoreProductCard={openCatalogue} />
      ),
    _OrbySimpleBanner: (banner) =>
      !!productsUrl && !!banner['slideMediaAlt-mobile'] && <SimpleBanner banner={banner} contentPage={contentPage} />,
    _OrbyWebContent: ({ webContent }) => !!webContent && <WebContent webContent={webContent} />,
    _OrbyBrandRecomendation: ({ products, displayCollectionName }) =>
      !!products && <BrandCardCarousel brandData={products} title={displayCollectionName} />,
  };
  /** The back-end may send kinds that this version doesn't know. */
  const renderBlock = ({ name, configuration = {} }: ContentBlock) =>
    (drawings[name] as ((of: object) => ReactNode) | undefined)?.(configuration);

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (isLoading) return null;
  return (
    <View style={styles.blocks}>
      {productOptions.map((block, at) => {
        // Calls a function instead of rendering a component, so that a skipped block is noticed
        // here. An empty `View` in its place would still add a gap of 24.
        const content = renderBlock(block);
        // oxlint-disable-next-line react/no-array-index-key -- the page as a whole is replaced, never its blocks
        return content ? <View key={at}>{content}</View> : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 24 } });
