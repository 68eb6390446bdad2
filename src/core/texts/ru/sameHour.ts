/*
 * Joins the delivery and home tables, whose keys do not overlap.
 */
import { joinTables } from '@/utils/joinTables';

import { deliverySameHour } from './sameHour/deliverySameHour';
import { homeSameHour } from './sameHour/homeSameHour';

export const sameHour = joinTables(deliverySameHour, homeSameHour);
