/*
 * Holds the calculations and wording that both mission layouts share, apart from any component. A
 * mission's amounts become a percentage for the ring and a list of text pieces for the sentence.
 * `spoken` translates those pieces and joins them without adding spaces, so the translations have
 * to bring their own. The month and the rules are worded separately and don't depend on the
 * mission.
 */
import { getText } from '@/core/getText';
import { addThousandSeparator } from '@/utils/addThousandSeparator';
import { getCurrentMonth } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';
import { Money } from '@/utils/Money';

import type { OrbyCreditsRule } from '../preview';

/** The month's mission. Amounts are in reais. */
export interface MonthMission {
  readonly achieved: boolean;
  /** Points earned by the mission. */
  readonly orbyCredits?: number | undefined;
  /** Amount to spend. */
  readonly price?: number | undefined;
  /**
   * When it is absent or 0, the sentence about the missing amount is not used.
   */
  readonly missingPrice?: number | undefined;
  /**
   * Amount spent so far, not a percentage: 100 of a price of 150 gives 66 per cent, rounded down
   * so that 100 appears only once the price is reached.
   */
  readonly progress?: number | undefined;
}

/** Part of the settings file. */
export interface MyPrizesInfo {
  readonly orbyPointsLimit?: number;
  readonly nonParticipatingCategories?: string;
}

/** Whole number from 0 to 100. */
export const progressPercentage = ({ progress = 0, price = 0 }: MonthMission) =>
  price ? Math.floor(Math.min((progress / price) * 100, 100)) : 0;

/**
 * Month and last day come from one `now`, so they can't disagree when the month changes between
 * two calls.
 */
export function getSubtitleInfo() {
  const now = dayjs();
  const month = getCurrentMonth(now).toLowerCase();
  const lastDay = now.daysInMonth();
  const accessibilityLabelSubtitle = getText('my-prizes:prize-challenge-card:subtitle', { lastDay, month });
  return { month, lastDay, accessibilityLabelSubtitle };
}

/** Returns the pieces of a sentence about what was earned or is still missing. */
export function getLabelTexts(mission: MonthMission, isNewLayout = true) {
  const { achieved, orbyCredits = 0, price = 0, missingPrice = 0, progress = 0 } = mission;
  // Closes each of the variants below, in bold.
  const credits = {
    textKey: 'prize-challenge-card:label:orby',
    textParams: { orby: addThousandSeparator(orbyCredits) },
    bold: true,
  };
  if (achieved) {
    return [
      { textKey: 'prize-challenge-card:label:achieved-1', bold: true },
      { textKey: 'prize-challenge-card:label:achieved-2' },
      credits,
    ];
  }
  // Covers a mission not begun, and one without a missing amount, where the other sentence would
  // name an amount of zero.
  if (!progress || !missingPrice) {
    return [
      { textKey: 'prize-challenge-card:label:default-1' },
      { textKey: Money.reais(price), bold: true },
      { textKey: 'prize-challenge-card:label:default-2' },
      credits,
    ];
  }
  const missing = Money.reais(missingPrice);
  // The newer wording puts a plus before the amount; the older one has its own keys.
  return isNewLayout
    ? [
        { textKey: 'prize-challenge-card:label:missing-price-1' },
        { textKey: `+ ${missing}`, bold: true },
        { textKey: 'prize-challenge-card:label:missing-price-2' },
        credits,
      ]
    : [
        { textKey: 'prize-challenge-card:label:missing-price-1-old' },
        { textKey: missing, bold: true },
        { textKey: 'prize-challenge-card:label:missing-price-2-old' },
        credits,
      ];
}

/** Joins the pieces for screen readers. */
export const spoken = (texts: ReturnType<typeof getLabelTexts>) =>
  texts.map((text) => getText(text.textKey, 'textParams' in text ? text.textParams : undefined)).join('');

/** Returns the rules of the programme. */
export function moreDetailsInfo({
  moneyAmount,
  orby,
  orbyPointsLimit,
  nonParticipatingCategories,
}: Pick<OrbyCreditsRule, 'moneyAmount' | 'orby'> & MyPrizesInfo) {
  const rules = getText('my-prizes:more-details-modal:participating-rules', {
    orby,
    moneyAmount: Money.reaisWithoutCents(moneyAmount),
    orbyPointsLimit,
  });
  const categories = getText('my-prizes:more-details-modal:non-participating-categories', {
    nonParticipatingCategories,
  });
  return `${rules} \n\n${categories}`;
}
