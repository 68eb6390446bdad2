import type { Texts } from '../../Texts';

export const deleteUserDataRu: Texts = {};
