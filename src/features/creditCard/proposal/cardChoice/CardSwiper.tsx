/*
 * Shows one page per variant in a swiper and keeps it in step with `chosen` in both directions. A
 * swipe travels from onIndexChanged to the parent through onSwipe, and a choice made elsewhere
 * travels from the effect to the swiper through turnTo. The ref `shown` remembers the page that
 * was last reported or requested, which stops one direction from setting off the other.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVSwiper, type ZOVSwiperHandle } from '@/components/layout/ZOVSwiper';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles, styleText } from '@/theme/createStyles';

import { CHOICE, texts } from '../textStyles';

interface Props {
  readonly variants: readonly string[];
  readonly chosen: number;
  /**
   * Receives a position in `variants`, not a name.
   */
  readonly onSwipe: (at: number) => void;
  /** Caption below each card. */
  readonly caption?: TextKey;
}

const pictures: Readonly<Record<string, typeof images.NUR_CARD_GOLD>> = {
  Internacional: images.NUR_CARD_INTERNATIONAL,
  Gold: images.NUR_CARD_GOLD,
  Platinum: images.NUR_CARD_PLATINUM,
};
const arrow = (name: 'chevron-left' | 'chevron-right') => (
  <View style={styles.arrow}>
    <ZOVIcon name={name} size={28} style={styles.chevron} />
  </View>
);

/** Pictures of the cards. Turns to `chosen`, also when it changes from outside. */
export function CardSwiper({ variants, chosen, onSwipe, caption }: Props) {
  const swiper = useRef<ZOVSwiperHandle>(null);
  // Starts equal to `chosen`, so the effect turns nothing on the first render. As a ref it can
  // change during a swipe without drawing again.
  const shown = useRef(chosen);

  // If `chosen` goes from 0 to 2 through a chip, `shown` is still 0, so the swiper turns to 2.
  // When it then reports 2, the handler finds it equal to `shown` and stays silent.
  useEffect(() => {
    if (shown.current !== chosen) swiper.current?.turnTo(chosen);
    shown.current = chosen;
  }, [chosen]);

  return (
    <View style={styles.swiper}>
      <ZOVSwiper
        ref={swiper}
        startPage={chosen}
        prevButton={arrow('chevron-left')}
        nextButton={arrow('chevron-right')}
        dotsStyle={styles.dots}
        activeDotColor={styleText(CHOICE)}
        activeDotStyle={styles.activeDot}
        props={{
          hasPlainPages: true,
          onIndexChanged(at) {
            // Has turned to a card that was chosen outside the swiper.
            if (at === shown.current) return;
            // Must be set before onSwipe. The parent answers with a new `chosen`, and the effect
            // then finds it equal and doesn't turn the swiper again.
            shown.current = at;
            onSwipe(at);
          },
        }}
      >
        {variants.map((variant, at) => (
          <View key={variant} aria-hidden={at !== chosen} style={styles.page}>
            <ZOVImage source={pictures[variant]} resizeMode="contain" style={styles.picture} />
            {caption && <ZOVText v4 center textKey={caption} style={texts.small} />}
          </View>
        ))}
      </ZOVSwiper>
    </View>
  );
}

/**
 * Of the height of 226, the picture takes 172 and the gap 4, which leaves 50 for the caption and
 * the dots.
 */
const styles = createStyles({
  swiper: { height: 226 },
  page: { flex: 1, alignItems: 'center', gap: 4 },
  // Narrower on small phones, to leave room for the arrows.
  picture: { width: 250, maxWidth: '70%', height: 172 },
  // Centres the arrows on the card, which is lower than its page.
  arrow: { width: 44, height: 54, marginBottom: 52, alignItems: 'center', justifyContent: 'center' },
  chevron: { color: '$primaryColorV2Colors' },
  dots: { bottom: 0 },
  activeDot: { width: 22 },
});
