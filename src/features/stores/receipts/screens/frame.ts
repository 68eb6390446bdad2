import type { ScreenFrame } from '@/components/screen/withBaseScreen';

/** Of all screens about receipts. */
export const receiptFrame: ScreenFrame = {
  reportsOpening: true,
  topBar: { visible: true, hideOnScroll: false, title: { text: 'tax-coupon:title' } },
};
