import type { Area } from '../navigation/Area';

export const coins: Area = {};
