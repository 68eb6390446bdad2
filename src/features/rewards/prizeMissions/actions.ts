import type { Goal, Mission } from './missions';

export const ACTION_SET_MISSIONS = 'PRIZE_MISSIONS.SET_MISSIONS';

/** @param balance amount spent this month, in reais */
export const setMissions = (
  goals: readonly Goal[] | null | undefined,
  balance: number,
  missions: readonly Mission[] | null | undefined,
) => ({ type: ACTION_SET_MISSIONS, payload: { goals, balance, missions } }) as const;
