/*
 * Lists the tutorial's pages in the order in which they are shown; the screen takes its number of
 * pages from the length.
 */
import type { TextKey } from '@/core/getText';
import type { IconName } from '@/theme/icons/iconList';

/**
 * `title` also serves as the React key, so it must be unique. An `image` of `scan-product` is
 * drawn without the disc.
 */
interface Step {
  readonly title: TextKey;
  readonly subtitle: TextKey;
  readonly image: IconName;
  readonly bottomText: TextKey;
}

export const steps: readonly Step[] = [
  {
    title: 'scan-and-go:tutorial:step1:title',
    subtitle: 'scan-and-go:tutorial:step1:subtitle',
    image: 'scan-product',
    bottomText: 'scan-and-go:tutorial:step1:bottom-text',
  },
  {
    title: 'scan-and-go:tutorial:step2:title',
    subtitle: 'scan-and-go:tutorial:step2:subtitle',
    image: 'credit-cards-device',
    bottomText: 'scan-and-go:tutorial:step2:bottom-text',
  },
  {
    title: 'scan-and-go:tutorial:step3:title',
    subtitle: 'scan-and-go:tutorial:step3:subtitle',
    image: 'scan-qr-code-device',
    bottomText: 'scan-and-go:tutorial:step3:bottom-text',
  },
];
