import type { Texts } from '../../Texts';

export const deleteUserDataKe: Texts = {};
