import type { Goal, Mission } from '../prizeMissions/missions';

/** So many points for each so many reais in one purchase. */
export interface Rate {
  readonly moneyAmount: number;
  readonly orby: number;
}

/** A campaign has an end; its dates are local ones. */
export interface PromotionalRule extends Rate {
  readonly startsAt: string;
  readonly endsAt: string;
  readonly isLinkedToGoal?: boolean;
}

/** The rate that counts today, and what it comes from. */
export interface OrbyCreditsRule extends Rate {
  /** What the month's mission unlocks. */
  readonly defaultRule?: (Rate & { readonly startsAt?: string; readonly isLinkedToGoal?: boolean }) | null;
  readonly promotionalRule?: PromotionalRule | null;
}

/** All that the prizes' back-end tells a customer at once. */
export interface PrizePreview {
  readonly orbySecurityCode?: { readonly pinCode?: string | null } | null;
  /** What the customer has bought for this month, in reais. */
  readonly points: number;
  readonly goals?: readonly Goal[] | null;
  readonly orbyStatus?: { readonly isActive?: boolean } | null;
  readonly orbyCreditsRule?: OrbyCreditsRule | null;
  readonly allMissions?: readonly Mission[] | null;
}

/** How much is missing until the next goal, in whole reais. */
export function missingToNextGoal({ goals, points }: PrizePreview) {
  const next = goals?.find(({ moneyToSpend }) => moneyToSpend > points);
  return next ? Math.round(next.moneyToSpend - points) : 0;
}
