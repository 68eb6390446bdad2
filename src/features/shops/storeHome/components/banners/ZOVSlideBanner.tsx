/*
 * Shows a banner group as a carousel with one banner per page, as wide as the window less the
 * margins. The first picture sets the height, and the caller's `swiperProps` are laid over the
 * default settings. Dots, arrows and the space below them need at least two banners.
 */
import { useIsFocused } from '@react-navigation/native';
import { useWindowDimensions, View } from 'react-native';

import { useResizeImageHeight } from '@/components/hooks/useResizeImageHeight';
import { ZOVSwiper, type ZOVSwiperProps } from '@/components/layout/ZOVSwiper';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import type { ZOVImageProps } from '@/components/media/ZOVImage';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVBannerComponentsEnum } from '@/core/enums/ZOVBannerComponentsEnum';
import { styleText } from '@/theme/createStyles';
import { createStoreStyles, useStoreText } from '@/theme/storeColors';

import { type BannersProps, firstPicture } from './BannersGroupData';
import { ZOVBanner } from './ZOVBanner';

interface Props extends BannersProps {
  /**
   * Kind of the group; it affects only the height of the placeholder.
   */
  readonly component?: string;
  readonly resizeMode?: ZOVImageProps['resizeMode'];
  /**
   * Has no effect on a single banner.
   */
  readonly showsButtons?: boolean;
  /** Override the carousel's own settings. */
  readonly swiperProps?: Partial<ZOVSwiperProps>;
}

/** Banner carousel. */
export function ZOVSlideBanner({
  banners,
  bannersGroupData,
  marginHorizontal = 0,
  rounded,
  resizeMode = 'stretch',
  component = '',
  showsButtons = false,
  swiperProps = {},
}: Props) {
  const styles = useStyles();
  const dotColor = useStoreText('$primaryColor');
  // A window of 390 with margins of 16 leaves 358.
  const width = useWindowDimensions().width - 2 * marginHorizontal;
  const { height, error, isLoadingHeight } = useResizeImageHeight(firstPicture(banners), width);
  // Autoplay stops while another screen covers this one.
  const isFocused = useIsFocused();
  const hasPages = banners.length > 1;

  // At a width of 358 the placeholder of a slide banner is 179 high. It already has the bottom
  // margin for the dots, so that content below doesn't move when the pictures replace it.
  if (isLoadingHeight) {
    // Matches the height of the banners: slides are half as high as wide.
    const size = { marginHorizontal, height: component === ZOVBannerComponentsEnum.SLIDE_BANNER ? width / 2 : 100 };
    return <ZOVContentLoader isDarkFirst style={[styles.loader, size, hasPages && styles.withDots]} />;
  }
  if (error) return null;
  // `autoplay` has to follow the spread of `swiperProps`; before it, the caller's value would win
  // and the carousel would go on playing on a covered screen.
  return (
    <View style={[styles.group, { marginHorizontal, height }, hasPages && styles.withDots]}>
      <ZOVSwiper
        isShowButtons={hasPages && showsButtons}
        prevButton={<Arrow name="chevron-left" />}
        nextButton={<Arrow name="chevron-right" />}
        inactiveDotColor={styleText('$inativeColor')}
        activeDotColor={dotColor}
        dotsStyle={hasPages ? styles.dots : styles.noDots}
        dotStyle={styles.dot}
        {...swiperProps}
        autoplay={isFocused && !!swiperProps.autoplay}
      >
        {banners.map((banner, index) => (
          <ZOVBanner
            key={`${banner.name}-${index}`}
            banner={banner}
            height={height}
            width={width}
            resizeMode={resizeMode}
            bannersGroupData={bannersGroupData}
            rounded={rounded}
          />
        ))}
      </ZOVSwiper>
    </View>
  );
}

/**
 * Gets the styles through the hook itself, because it is a component of its own and can't reach
 * those of the carousel.
 */
const Arrow = ({ name }: { readonly name: 'chevron-left' | 'chevron-right' }) => {
  const styles = useStyles();
  return (
    <View style={styles.arrow}>
      <ZOVIcon name={name} size={28} color={styleText('$whiteIconColor')} />
    </View>
  );
};

/**
 * The dots are shifted 24 past the bottom edge, within the 32 that `withDots` keeps free. Change
 * the two together, or the dots run into the next section.
 */
const useStyles = createStoreStyles({
  loader: { marginTop: 16, borderRadius: '$defaultBorderRadiusSmall' },
  group: { marginTop: 16, zIndex: 1 },
  withDots: { marginBottom: 32 },
  dots: { bottom: -24 },
  noDots: { display: 'none' },
  dot: { marginHorizontal: 4 },
  arrow: { borderRadius: 20, backgroundColor: '$blackWithOpacity50V2Colors' },
});
