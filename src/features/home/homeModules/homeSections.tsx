/*
 * Connects the section ids sent by the back-end with the components that draw them. A lookup in
 * homeSections gives the component and, where it matters, the home it belongs to; an id without an
 * entry gives undefined, which the caller has to handle. Each component is offered the section's
 * own data, which Carousel uses for its group and timing. The review entry is a dialog and not a
 * block on the page: mounting it lets its effect queue the alert.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { ZOVSectionDivider } from '@/components/layout/ZOVSectionDivider';
import { ZOVHomeSectionsEnum as SECTION } from '@/core/enums/ZOVHomeSectionsEnum';
import {
  ZOVNurBannerFirstPurchase,
  ZOVNurBannerPreApproved,
} from '@/features/creditCard/offer/components/journeyBanners';
import { AccessBanner } from '@/features/creditCard/openBanking/home/AccessBanner';
import { createStyles } from '@/theme/createStyles';

import { InAppReviewSectionConnected } from './alerts/InAppReviewSectionConnected';
import type { HomeSection } from './HomeModulesService';
import { CarouselBannerSectionConnected } from './sections/CarouselBannerSectionConnected';
import { EventsBannerSectionConnected, EventsEcomBannerSectionConnected } from './sections/eventSections';
import { GoogleAdSection } from './sections/GoogleAdSection';
import { GuidedPurchaseSectionConnected } from './sections/GuidedPurchaseSectionConnected';
import { LatestNewsSectionConnected } from './sections/LatestNewsSectionConnected';
import { MemberGetMemberSectionConnected } from './sections/MemberGetMemberSectionConnected';
import { MyPrizesSectionConnected } from './sections/MyPrizesSectionConnected';
import { SpotlightBannersSectionConnected } from './sections/SpotlightBannersSectionConnected';
import { WarningSectionConnected } from './sections/WarningSectionConnected';

/**
 * Components without props fit here too, since TypeScript lets them stand in for one that receives
 * a section. Divider and the card wrappers rely on that.
 */
interface PlacedSection {
  readonly Section: ComponentType<{ section: HomeSection }>;
  /** true: only on the new home; false: only on the old one; undefined: on both. */
  readonly isForNewHome?: boolean;
}

/**
 * The fallback applies only to null and undefined: 5 seconds stay 5, a missing time becomes 7, and
 * 0 would stay 0.
 */
const Carousel: PlacedSection['Section'] = ({ section: { bannerGroupId, transitionTimeSeconds } }) => (
  <CarouselBannerSectionConnected groupId={bannerGroupId ?? ''} transitionSeconds={transitionTimeSeconds ?? 7} />
);
/**
 * The table holds components without props of their own, so a wrapper has to set `home`. It is
 * created once, at module level; a new one in each render would be a new type to React and remount
 * the banner.
 */
const PreApprovedCard = () => <ZOVNurBannerPreApproved home />;
const FirstPurchaseCard = () => <ZOVNurBannerFirstPurchase home />;
const Divider = () => (
  <View style={styles.divider}>
    <ZOVSectionDivider margin={16} />
  </View>
);

/** Section of the loyalty home for each id that the home modules may name. */
export const homeSections: Readonly<Record<string, PlacedSection | undefined>> = {
  [SECTION.WARNING_SECTION]: { Section: WarningSectionConnected },
  [SECTION.CAROUSEL_BANNER_SECTION]: { Section: Carousel, isForNewHome: true },
  [SECTION.SPOTLIGHT_SECTION]: { Section: SpotlightBannersSectionConnected, isForNewHome: false },
  [SECTION.MY_DISCOUNTS_SECTION]: { Section: GuidedPurchaseSectionConnected },
  [SECTION.MY_PRIZES_SECTION]: { Section: MyPrizesSectionConnected },
  [SECTION.MEMBER_GET_MEMBER]: { Section: MemberGetMemberSectionConnected },
  [SECTION.NUR_OPEN_BANKING]: { Section: AccessBanner },
  [SECTION.NUR_PRE_APPROVED_CARD]: { Section: PreApprovedCard },
  [SECTION.NUR_FIRST_PURCHASE_CARD]: { Section: FirstPurchaseCard },
  [SECTION.EVENTS_ECOM_SECTION]: { Section: EventsEcomBannerSectionConnected },
  [SECTION.EVENTS]: { Section: EventsBannerSectionConnected },
  [SECTION.LASTEST_NEWS_SECTION]: { Section: LatestNewsSectionConnected },
  [SECTION.GOOGLE_AD_SECTION]: { Section: GoogleAdSection },
  [SECTION.INAPP_REVIEW]: { Section: InAppReviewSectionConnected },
  [SECTION.DIVIDER]: { Section: Divider },
};

/**
 * Divider reads this when it renders, so it may be declared below its use.
 */
const styles = createStyles({ divider: { paddingTop: 12 } });
