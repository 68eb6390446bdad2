/*
 * Shows the spotlight banners in a looping swiper whose height follows the window. The banners
 * come from the store through useBanners, which also requests them, and the same list feeds the
 * impression hook and the pictures. Undefined, empty and filled lists lead to a placeholder,
 * nothing and the swiper.
 */
import { useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { useBannerImpression } from '@/components/hooks/useBannerImpression';
import { ZOVSwiper } from '@/components/layout/ZOVSwiper';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { fetchSpotlightBanners } from '@/features/promotions/banners/actions';
import { selectSpotlightBanners } from '@/features/promotions/banners/selectors';
import { useBannerPress } from '@/features/promotions/banners/useBannerPress';
import { createStyles, styleText } from '@/theme/createStyles';

import { useBanners } from './useBanners';

/** How far the next section overlaps the banners. */
const OVERLAP = 15;
/** Largest share of the window's height: in a wide browser window the next section must stay visible. */
const HIGHEST_SHARE = 0.62;

/** Large banners at the top of the home. */
export function SpotlightBannersSectionConnected() {
  const banners = useBanners(selectSpotlightBanners, fetchSpotlightBanners);
  const press = useBannerPress();
  const window = useWindowDimensions();
  // Square in a narrow window, capped in a wide one: 400 by 800 gives min(400, 496) = 400, while
  // 1200 by 800 gives min(1200, 496) = 496. Once the cap makes the height smaller than the width,
  // the pictures switch from stretch to contain, so they are not distorted.
  const height = Math.min(window.width, window.height * HIGHEST_SHARE);
  useBannerImpression(banners ?? none);

  // The placeholder leaves out OVERLAP because the negative margin cancels it in the loaded
  // section. The next section therefore starts at the same place before and after loading.
  if (!banners) return <View style={[styles.ground, { height }]} />;
  if (banners.length === 0) return null;
  return (
    <View style={[styles.section, { height: height + OVERLAP }]}>
      <ZOVSwiper
        loop
        inactiveDotColor="rgba(0, 0, 0, 0.5)"
        activeDotColor={styleText('$secondaryBackgroundColor')}
        dotStyle={styles.dot}
        prevButton={<Arrow name="chevron-left" />}
        nextButton={<Arrow name="chevron-right" />}
      >
        {banners.map((banner) => (
          <ZOVTouchable
            key={banner.id}
            avoidOpacityOnScroll
            onPress={() => press(banner, ZOVAppProductEnum.FIDELITY)}
            accessibilityLabel={banner.accessibilityText}
            style={{ height }}
          >
            <ZOVImage
              source={{ uri: banner.image }}
              resizeMode={height < window.width ? 'contain' : 'stretch'}
              style={[styles.ground, styles.picture]}
            />
          </ZOVTouchable>
        ))}
      </ZOVSwiper>
    </View>
  );
}

const Arrow = ({ name }: { name: 'chevron-left' | 'chevron-right' }) => (
  <View style={styles.arrow}>
    <ZOVIcon name={name} size={28} style={styles.chevron} />
  </View>
);

/**
 * One shared array keeps the same reference between renders, whereas a literal [] in the component
 * would look like a new list each time.
 */
const none: readonly never[] = [];

/**
 * With a height of 400 the section measures 415, and its margin of -15 lets the next one start at
 * 400. The zIndex keeps the shared strip in front, and box-none stops the section itself, though
 * not its children, from catching touches there.
 */
const styles = createStyles({
  section: { zIndex: 1, marginBottom: -OVERLAP, pointerEvents: 'box-none' },
  // The header's white icons need a dark ground before the picture has loaded.
  ground: { backgroundColor: '$primaryDarkColorV2Colors' },
  picture: { flex: 1 },
  dot: { width: 4, height: 4 },
  arrow: {
    width: 32,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  chevron: { color: '$whiteIconColor' },
});
