import { fortmatedDate } from '../utils/dates';

/** Formats a date as "31/03". */
export const dayAndMonth = (date: string | undefined) => fortmatedDate(date).slice(0, 5);
