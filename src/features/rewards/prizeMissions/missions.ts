/** A step of the month's ladder, as the back-end tells it: buy for so much in all, and earn its points. */
export interface Goal {
  readonly id: string;
  /** In reais, since the month began. */
  readonly moneyToSpend: number;
  readonly coinsAchieved: number | null;
  readonly isAchieved: boolean;
  readonly isAvailable: boolean;
  readonly activatedAt: string | null;
  readonly order: number;
  /** What the step earns. */
  readonly points: number;
}

/** A step with the customer's own progress. */
export interface BrandMission {
  readonly id: string;
  /** Of this step alone, in reais. */
  readonly goal: number;
  readonly progress: number;
  readonly missingPrice: number;
  readonly orbyCredits: number;
  /** From 1. */
  readonly missionNumber: number;
  readonly isDisabled: boolean;
  readonly activatedAt: string | null;
  readonly isAchieved: boolean;
  readonly isCurrentMission: boolean;
  readonly endsAt: string;
}

/** A task with chosen products. */
export interface Mission {
  readonly id: string;
  readonly name: string;
  readonly description: string;
  readonly image: string;
  /** For each completion. */
  readonly orbyCredits: number;
  readonly startsAt: string;
  /** The customer's own clock, though it is written as UTC. */
  readonly endsAt: string;
  readonly completedAt: string | null;
  readonly goal: number;
  /** 0 or nothing: as often as the customer likes. */
  readonly maxConclusions: number | null;
  readonly timesAchieved: number;
}
