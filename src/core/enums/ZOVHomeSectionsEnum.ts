/** Sections of the loyalty home, by their name in the home modules. */
export const ZOVHomeSectionsEnum = {
  SPOTLIGHT_SECTION: 'spotlight',
  EVENTS_ECOM_SECTION: 'events-ecom',
  MY_DISCOUNTS_SECTION: 'my-discounts',
  MY_PRIZES_SECTION: 'my-prizes',
  LASTEST_NEWS_SECTION: 'latest-news',
  DIVIDER: 'divider',
  EVENTS: 'events',
  MEMBER_GET_MEMBER: 'member-get-member',
  WARNING_SECTION: 'warning-banner',
  GOOGLE_AD_SECTION: 'google-ad-banner',
  GUIDED_PURCHASE_PORTAL: 'guided-purchase-portal',
  NUR_PRE_APPROVED_CARD: 'nur-pre-approved-card',
  NUR_FIRST_PURCHASE_CARD: 'nur-first-purchase-card',
  INAPP_REVIEW: 'inapp-review',
  NUR_OPEN_BANKING: 'nur-open-banking',
  CAROUSEL_BANNER_SECTION: 'carousel-banner',
} as const;
