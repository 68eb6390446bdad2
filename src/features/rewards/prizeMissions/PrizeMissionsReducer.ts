/*
 * Keeps the missions and the month's goals in the store. One action sets both, and the goals,
 * which arrive as running totals, are turned into separate steps before they are stored.
 */
import { dayjs } from '@/utils/dayjs';

import { ACTION_SET_MISSIONS, type setMissions } from './actions';
import type { BrandMission, Goal, Mission } from './missions';

export interface PrizeMissionsState {
  readonly missions: readonly Mission[];
  /** The month's goals as consecutive steps. */
  readonly brandMissions: readonly BrandMission[];
}

declare module '@/core/state' {
  interface RootState {
    prizeMissions: PrizeMissionsState;
  }
}

const endsAt = dayjs().endOf('month').toISOString();

/** Turns goals that count from the first of the month into steps that each count from the one before. */
const toLadder = (goals: readonly Goal[], bought: number) =>
  goals.map((step, index): BrandMission => {
    // The goals must come in ascending order, since each step starts at the total of the one
    // before.
    const before = goals[index - 1];
    const start = before?.moneyToSpend ?? 0;
    const goal = step.moneyToSpend - start;
    // Kept between 0 and the step's size. With goals of 100 and 250 and 180 bought, the steps are
    // 100 and 150, their progress is 100 and 80, and the second still misses 70.
    const progress = Math.max(0, Math.min(bought - start, goal));
    return {
      id: step.id,
      goal,
      progress,
      missingPrice: goal - progress,
      orbyCredits: step.points,
      missionNumber: index + 1,
      isDisabled: !step.isAvailable,
      activatedAt: step.activatedAt,
      isAchieved: step.isAchieved,
      isCurrentMission: !before || before.isAchieved,
      endsAt,
    };
  });

export function PrizeMissionsReducer(
  state: PrizeMissionsState = { missions: [], brandMissions: [] },
  action: ReturnType<typeof setMissions>,
): PrizeMissionsState {
  if (action.type !== ACTION_SET_MISSIONS) return state;
  const { goals, balance, missions } = action.payload;
  // Without missions in the payload the old ones stay, whereas missing goals empty the steps.
  return { missions: missions ?? state.missions, brandMissions: toLadder(goals ?? [], balance) };
}
