/*
 * Shows a shop's banners in a looping carousel that fades in, and reports the pressed banner to
 * the parent. Sizes follow from the window's width, so they adapt when it changes. Playing by
 * itself depends on the screen having focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVSwiper } from '@/components/layout/ZOVSwiper';
import { ZOVImage, type ZOVImageProps } from '@/components/media/ZOVImage';
import type { CatalogBannerEntry } from '@/features/shops/shopBanners/actions';
import { Motion } from '@/platform/modal/Motion';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

const SECONDS = 5;
/**
 * Height as a share of width, used for the section and for a banner. With a window of 400 and a
 * margin of 20, the section is 280 high and a banner 360 by 252, which leaves 28 spare.
 */
const HEIGHT = 0.7;

interface Props {
  /**
   * Undefined and an empty list both draw nothing. The same id may occur twice, as the position is
   * part of the key.
   */
  readonly banners: readonly CatalogBannerEntry[] | undefined;
  readonly onPressBanner: (banner: CatalogBannerEntry) => void;
  readonly resizeMode: NonNullable<ZOVImageProps['resizeMode']>;
}

/** Banner carousel of a smaller shop. */
export function BannersSection({ banners = [], onPressBanner, resizeMode }: Props) {
  const { width: windowWidth } = useWindowDimensions();
  // Autoplay stops while another screen covers this one.
  const isFocused = useIsFocused();
  // Has to stay below the hooks, which React needs to run in the same order in every render, with
  // banners or without.
  if (banners.length === 0) return null;
  const width = windowWidth - 2 * PAGE_MARGIN;
  return (
    <Motion play="fadeIn" delayMs={100} style={[styles.section, { height: windowWidth * HEIGHT }]}>
      <ZOVSwiper
        // The key restarts the carousel when the number of banners changes.
        key={banners.length}
        loop
        autoplay={isFocused}
        duration={SECONDS}
        isShowButtons={false}
        inactiveDotColor={styleText('$inativeColor')}
        activeDotColor={styleText('$secondaryFontColor')}
        dotsStyle={styles.dots}
      >
        {banners.map((banner, index) => (
          <ZOVTouchable
            key={`${banner.id}-${index}`}
            avoidOpacityOnScroll
            onPress={() => onPressBanner(banner)}
            accessibilityLabel={banner.accessibilityText || banner.name}
            style={[styles.banner, { width, height: width * HEIGHT }]}
          >
            <ZOVImage source={{ uri: banner.url, priority: 'low' }} resizeMode={resizeMode} style={styles.picture} />
          </ZOVTouchable>
        ))}
      </ZOVSwiper>
    </Motion>
  );
}

const styles = createStyles({
  section: { marginTop: 16, marginBottom: 8 },
  banner: { alignSelf: 'center' },
  picture: { width: '100%', height: '100%', borderRadius: '$defaultBorderRadiusSmall' },
  dots: { bottom: 0 },
});
