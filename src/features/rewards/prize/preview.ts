import type { Goal, Mission } from '../prizeMissions/missions';

/** Earns `orby` points for every `moneyAmount` reais in one purchase. */
export interface Rate {
  readonly moneyAmount: number;
  readonly orby: number;
}

/** Rate during a campaign. Its dates are in local time. */
export interface PromotionalRule extends Rate {
  readonly startsAt: string;
  readonly endsAt: string;
  readonly isLinkedToGoal?: boolean;
}

/** Rate that applies today, with the rules behind it. */
export interface OrbyCreditsRule extends Rate {
  /** Unlocked by the month's mission. */
  readonly defaultRule?: (Rate & { readonly startsAt?: string; readonly isLinkedToGoal?: boolean }) | null;
  readonly promotionalRule?: PromotionalRule | null;
}

/** Goals, points rule and missions of a customer, fetched in one request. */
export interface PrizePreview {
  readonly orbySecurityCode?: { readonly pinCode?: string | null } | null;
  /** Amount spent this month, in reais. */
  readonly points: number;
  readonly goals?: readonly Goal[] | null;
  readonly orbyStatus?: { readonly isActive?: boolean } | null;
  readonly orbyCreditsRule?: OrbyCreditsRule | null;
  readonly allMissions?: readonly Mission[] | null;
}

/** Returns the amount missing for the next goal, in whole reais; 0 when all are reached. */
export function missingToNextGoal({ goals, points }: PrizePreview) {
  const next = goals?.find(({ moneyToSpend }) => moneyToSpend > points);
  return next ? Math.round(next.moneyToSpend - points) : 0;
}
