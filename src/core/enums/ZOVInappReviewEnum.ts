/**
 * Event name for a click that turns down the in-app review.
 */
export const ZOVInappReviewEnum = { NOT_REVIEW: 'click_not_inapp_review' } as const;
