import { joinTexts } from '../joinTexts';
import { benefitsKe } from './nurOpenBanking/benefitsKe';
import { loginKe } from './nurOpenBanking/loginKe';

export const nurOpenBankingKe = joinTexts(benefitsKe, loginKe);
