import { joinTexts } from '../joinTexts';
import { benefitsRu } from './nurOpenBanking/benefitsRu';
import { loginRu } from './nurOpenBanking/loginRu';

export const nurOpenBankingRu = joinTexts(benefitsRu, loginRu);
