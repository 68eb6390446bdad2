import type { Area } from '../navigation/Area';

export const points: Area = {};
