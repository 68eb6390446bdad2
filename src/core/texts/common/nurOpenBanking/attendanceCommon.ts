import type { Texts } from '../../Texts';

export const attendanceCommon = {} satisfies Texts;
