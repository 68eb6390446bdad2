import type { Texts } from '../Texts';
import { benefitsRu } from './nurOpenBanking/benefitsRu';
import { loginRu } from './nurOpenBanking/loginRu';

export const nurOpenBankingRu: Texts = {
  ...benefitsRu,
  ...loginRu,
};
