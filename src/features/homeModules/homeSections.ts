/*
 * Maps the section ids that the home modules may name to an icon, two text keys and the action
 * that opens the section. The home screen looks each id up here and draws a card for what it
 * finds. An unlisted id gives undefined, which the value type spells out so that a caller has to
 * check.
 */
import {
  pushToLatestNews,
  pushToLoginOpenBanking,
  pushToMGMCreateAndShare,
  pushToMyPrizes,
} from '@/core/navigation/fidelityStack';
import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import type { IconName } from '@/theme/icons/iconList';

interface Section {
  readonly icon: IconName;
  /**
   * A text key; the home screen passes it on as the card's accessibility label too.
   */
  readonly title: string;
  readonly text: string;
  readonly open: () => void;
}

/** The sections that the home can name so far, by their ids in the home modules. */
export const homeSections: Readonly<Record<string, Section | undefined>> = {
  'my-discounts': {
    icon: 'discount',
    title: 'home-section:my-discounts:title',
    text: 'home-section:my-discounts:text',
    // The arrow drops whatever the press handler is given, so the jump runs without arguments.
    open: () => jumpToGuidedPurchaseFidelity(),
  },
  'my-prizes': {
    icon: 'my-prizes',
    title: 'common:my-prizes',
    text: 'home-section:my-prizes:text',
    open: pushToMyPrizes,
  },
  'member-get-member': {
    icon: 'gift',
    title: 'home-section:member-get-member:title',
    text: 'home-section:member-get-member:text',
    open: pushToMGMCreateAndShare,
  },
  'nur-open-banking': {
    icon: 'credit-card',
    title: 'home-section:nur-open-banking:title',
    text: 'home-section:nur-open-banking:text',
    open: pushToLoginOpenBanking,
  },
  'latest-news': {
    icon: 'notification',
    title: 'home-section:latest-news:title',
    text: 'home-section:latest-news:text',
    open: pushToLatestNews,
  },
};
