/*
 * Shows the news banners as a horizontal row of cards that open their link when pressed.
 * `useBanners` ties the selector to the action that fetches, and its result drives three states:
 * not there yet, empty, and filled. Placeholders and real cards share one style, so the row keeps
 * its size when the banners arrive.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVSectionHeader } from '@/components/layout/ZOVSectionHeader';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVHorizontalCardList } from '@/components/offers/ZOVHorizontalCardList';
import { titleLabel } from '@/components/text/titleLabel';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { getText } from '@/core/getText';
import { fetchHomeBanners } from '@/features/promotions/banners/actions';
import { selectHomeBanners } from '@/features/promotions/banners/selectors';
import { sortBanners } from '@/features/promotions/banners/sortBanners';
import { useBannerPress } from '@/features/promotions/banners/useBannerPress';
import { createStyles } from '@/theme/createStyles';

import { sectionStyles } from './sectionStyles';
import { useBanners } from './useBanners';

/**
 * Holds text keys, not texts: the header takes them as they are, and the spoken title below looks
 * them up.
 */
const title = { bigText: 'fidelity:latest-news:header:title', smallText: 'fidelity:latest-news:header:subtitle' };
/**
 * Joins both lines of the header into one label for screen readers. It is a function so that the
 * texts are looked up on render, not when the module loads, when the translations may not be
 * ready.
 */
const spokenTitle = () => titleLabel(`${getText(title.bigText)} ${getText(title.smallText)}`);

export function LatestNewsSectionConnected() {
  const banners = useBanners(selectHomeBanners, fetchHomeBanners);
  const press = useBannerPress();

  // Hides the section with its header for an empty list only. While the banners are undefined,
  // `undefined === 0` is false, so rendering goes on to the three placeholders.
  if (banners?.length === 0) return null;
  return (
    <View>
      <ZOVSectionHeader
        title={title}
        isBiggerTextAbove
        accessibilityLabel={spokenTitle()}
        style={sectionStyles.header}
      />
      <ZOVHorizontalCardList>
        {banners
          ? sortBanners(banners).map((banner) => (
              <ZOVTouchable
                key={banner.id}
                avoidOpacityOnScroll
                onPress={() => press(banner, ZOVAppProductEnum.FIDELITY)}
                accessibilityRole="link"
                accessibilityLabel={banner.accessibilityText}
                style={styles.card}
              >
                <ZOVImage
                  source={{ uri: banner.image, priority: 'high' }}
                  resizeMode="stretch"
                  style={styles.picture}
                />
              </ZOVTouchable>
            ))
          : [0, 1, 2].map((at) => <ZOVContentLoader isDarkFirst key={at} style={styles.card} />)}
      </ZOVHorizontalCardList>
    </View>
  );
}

/**
 * The margins of 4 and 8 add up to 12 between neighbouring cards. The size is fixed here, and the
 * picture fills it through `flex: 1`; the stretch mode distorts images that don't have the ratio
 * of 120 to 200.
 */
const styles = createStyles({
  card: {
    width: 120,
    height: 200,
    marginLeft: 4,
    marginRight: 8,
    borderRadius: '$defaultBorderRadiusV2Borders',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.12)',
  },
  picture: { flex: 1, borderRadius: '$defaultBorderRadiusV2Borders', backgroundColor: '$silverV2Colors' },
});
