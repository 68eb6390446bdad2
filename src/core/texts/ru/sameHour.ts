import type { Texts } from '../Texts';
import { deliverySameHour } from './sameHour/deliverySameHour';
import { homeSameHour } from './sameHour/homeSameHour';

export const sameHour: Texts = {
  ...deliverySameHour,
  ...homeSameHour,
};
