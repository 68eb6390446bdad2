import type { Texts } from '../../Texts';

export const deleteUserDataCommon: Texts = {};
