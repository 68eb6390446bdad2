import { joinTexts } from '../joinTexts';
import { deliverySameHour } from './sameHour/deliverySameHour';
import { homeSameHour } from './sameHour/homeSameHour';

export const sameHour = joinTexts(deliverySameHour, homeSameHour);
