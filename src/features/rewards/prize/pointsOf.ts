import { digitsOf } from '@/utils/digitsOf';

import type { Balance } from './actions';

/** Parses a formatted balance, such as 1234 for "1.234"; null when it is unknown. */
export const pointsOf = (balance: Balance | null) => (balance === null ? null : Number(digitsOf(String(balance))));
