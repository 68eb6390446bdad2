import type { Area } from '../navigation/Area';

export const account: Area = {};
