/*
 * Reads the `memberGetMember` slice, whole or just its `aboutHtml`.
 */
import type { RootState } from '@/core/state';

export const selectMemberGetMember = (state: RootState) => state.memberGetMember;
export const selectAboutHtml = (state: RootState) => state.memberGetMember.aboutHtml;
