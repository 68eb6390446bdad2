import type { Texts } from '../Texts';
import { benefitsKe } from './nurOpenBanking/benefitsKe';
import { loginKe } from './nurOpenBanking/loginKe';

export const nurOpenBankingKe: Texts = {
  ...benefitsKe,
  ...loginKe,
};
