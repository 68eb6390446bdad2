import type { RootState } from '@/core/state';

export const selectMissions = (state: RootState) => state.prizeMissions.missions;
/** The month's mission: the first step, also when it is reached. */
export const selectChallenge = (state: RootState) => state.prizeMissions.brandMissions[0];
