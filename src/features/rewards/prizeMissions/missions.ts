/** Goal of the month as the back-end sends it. It earns points once `moneyToSpend` was spent. */
export interface Goal {
  readonly id: string;
  /** Total since the month began, in reais. */
  readonly moneyToSpend: number;
  readonly coinsAchieved: number | null;
  readonly isAchieved: boolean;
  readonly isAvailable: boolean;
  readonly activatedAt: string | null;
  readonly order: number;
  /** Points earned by the goal. */
  readonly points: number;
}

/** Step of the month's goals with the customer's progress. */
export interface BrandMission {
  readonly id: string;
  /** Amount for this step alone, in reais. */
  readonly goal: number;
  readonly progress: number;
  readonly missingPrice: number;
  readonly orbyCredits: number;
  /** Starts at 1. */
  readonly missionNumber: number;
  readonly isDisabled: boolean;
  readonly activatedAt: string | null;
  readonly isAchieved: boolean;
  readonly isCurrentMission: boolean;
  readonly endsAt: string;
}

/** Mission with selected products. */
export interface Mission {
  readonly id: string;
  readonly name: string;
  readonly description: string;
  readonly image: string;
  /** Points for each completion. */
  readonly orbyCredits: number;
  readonly startsAt: string;
  /** In local time, although marked as UTC. */
  readonly endsAt: string;
  readonly completedAt: string | null;
  readonly goal: number;
  /** 0 or null when unlimited. */
  readonly maxConclusions: number | null;
  readonly timesAchieved: number;
}
