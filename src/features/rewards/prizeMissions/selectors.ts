import type { RootState } from '@/core/state';

export const selectMissions = (state: RootState) => state.prizeMissions.missions;
/** Selects the month's mission: the first step, even once achieved. */
export const selectChallenge = (state: RootState) => state.prizeMissions.brandMissions[0];
