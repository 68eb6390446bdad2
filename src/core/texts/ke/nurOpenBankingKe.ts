import { joinTables } from '@/utils/joinTables';

import { benefitsKe } from './nurOpenBanking/benefitsKe';
import { loginKe } from './nurOpenBanking/loginKe';

export const nurOpenBankingKe = joinTables(benefitsKe, loginKe);
