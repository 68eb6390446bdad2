/*
 * Shows the slides of a content block as a carousel and reports presses and views to analytics.
 * Slides without a desktop picture are dropped first, and positions, page labels and view counts
 * refer to the slides that remain. A press is reported before its link goes to `Redirect`, and a
 * slide whose link `Redirect` rejects can't be pressed. Views are counted when `Swiper` reports a
 * new index.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Swiper } from '../design-system/Swiper';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { navigationRef } from '../services/navigation';
import { BANNER_HEIGHT, BannerPicture } from './BannerPicture';
import type { Slide } from './ContentBlock';
import { Redirect } from './Redirect';

interface BannerProps {
  readonly slides: readonly Slide[];
  /**
   * Kind of page. Selects the entry of `presses`, and in view events the slot: 4 for "home", 1 for
   * the others.
   */
  readonly contentPage: string;
}

const ARROWS_AFTER_MS = 500;
/** Routes on which banner views are reported. */
const countedRoutes = new Set(['HomePage', 'Home', 'MyExchanges']);

/** Analytics event for a press on a banner, by kind of page. */
const presses: Partial<Record<string, { log: [category: string, action: string]; screen?: string; slot?: string }>> = {
  home: { log: ['home', 'clique:carrosel-banners'], screen: '/orby/home', slot: '4' },
  catalog: { log: ['explorar', 'clique:botao:lista-premios'], screen: '/orby/trocar-orby', slot: '1' },
  explore: { log: ['explorar', 'clique:banner'] },
};

/** Banner carousel that advances automatically. */
export function Banner({ slides, contentPage }: BannerProps) {
  const { productsUrl } = useApiConfig().config;
  const { isLogged } = useAuth();
  const { analyticsRDEvent, trackLogEvent } = useAnalytics();
  const [hasArrows, setHasArrows] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasArrows(true), ARROWS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // `countView` uses the carousel's index on this same array. Filtering only in the markup would
  // report the wrong slide after a dropped one.
  const shown = slides.filter((slide) => slide['slideMedia-desktop']?.src);

  const press = (slide: Slide) => {
    const { slideMediaAlt = '', slideMediaLink, slideMediaTitle } = slide;
    // A page without an entry reports nothing, but its links still open. "explore" has no
    // `screen`, so it gets the log event without `promoClick`.
    const report = presses[contentPage];
    if (report) trackLogEvent(...report.log, slideMediaAlt);
    if (report?.screen) {
      analyticsRDEvent('promoClick', {
        screenName: report.screen,
        item_id: slide.id,
        item_name: slideMediaAlt,
        creative_name: slideMediaLink,
        creative_slots: report.slot,
      });
    }
    Redirect.to(slideMediaLink, { title: slideMediaTitle, isLogged, contentPage });
  };

  // The first banner is visible without an index change.
  const seen = useRef(1);
  const countView = (at: number) => {
    const route = navigationRef.getCurrentRoute()?.name ?? '';
    const slide = shown[at];
    // `seen` is the lowest index that still counts. For the indexes 1, 2, 0, 1 on a counted route,
    // 1 and 2 are reported and raise it to 3, and the second round is ignored. On another route
    // the function returns before the increment, so the slide can still count later.
    if (at < seen.current || !slide || !countedRoutes.has(route)) return;
    seen.current++;
    analyticsRDEvent('promoView', {
      screenName: `orby/${route === 'HomePage' ? 'home' : 'tocar-orby'}`,
      item_id: slide.id,
      item_name: slide.slideTitle,
      creative_name: slide.slideMediaAlt,
      creative_slot: contentPage === 'home' ? '4' : '1',
    });
  };

  return (
    <View style={styles.block}>
      <Swiper
        autoplay
        showsButtons={hasArrows}
        onIndexChanged={countView}
        dotStyle={styles.dot}
        buttonWrapperStyle={styles.buttons}
      >
        {shown.map((slide, at) => (
          <BannerPicture
            // oxlint-disable-next-line react/no-array-index-key -- a banner may come twice
            key={at}
            address={`${productsUrl}${slide['slideMedia-desktop']?.src}`}
            label={slide.slideMediaAlt}
            place={`Página ${at + 1} de ${shown.length}`}
            hasStrip={!!slide.slideMediaLink}
            onPress={Redirect.isValidRoute(slide.slideMediaLink) ? () => press(slide) : undefined}
          />
        ))}
      </Swiper>
    </View>
  );
}

/**
 * `buttons` limits the arrows' wrapper to the height of the picture, without the strip that some
 * slides have below it.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 32 },
  // Below the banner and its "Saiba zure" strip.
  dot: { bottom: -48 },
  buttons: { bottom: undefined, height: BANNER_HEIGHT },
});
