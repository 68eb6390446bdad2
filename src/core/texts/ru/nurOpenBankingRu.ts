import { joinTables } from '@/utils/joinTables';

import { benefitsRu } from './nurOpenBanking/benefitsRu';
import { loginRu } from './nurOpenBanking/loginRu';

export const nurOpenBankingRu = joinTables(benefitsRu, loginRu);
