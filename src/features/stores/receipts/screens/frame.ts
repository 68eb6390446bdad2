import type { ScreenFrame } from '@/components/screen/withBaseScreen';

/** Frame of all receipt screens. */
export const receiptFrame: ScreenFrame = {
  reportsOpening: true,
  topBar: { visible: true, hideOnScroll: false, title: { text: 'tax-coupon:title' } },
};
