import type { Texts } from '../../Texts';

export const memberGetMember: Texts = {};
