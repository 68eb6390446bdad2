import { digitsOf } from '@/utils/digitsOf';

import type { Balance } from './actions';

/** The number behind a balance, such as 1234 for "1.234"; null for one that isn't known. */
export const pointsOf = (balance: Balance | null) => (balance === null ? null : Number(digitsOf(String(balance))));
