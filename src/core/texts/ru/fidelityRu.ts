import { joinTables } from '@/utils/joinTables';

import { chatbotRu } from './fidelity/chatbotRu';
import { deleteUserDataRu } from './fidelity/deleteUserDataRu';
import { myPrizesRu } from './fidelity/myPrizesRu';
import { nurWebviewRu } from './fidelity/nurWebviewRu';
import { signinRu } from './fidelity/signinRu';
import { SignUpRu } from './fidelity/SignUpRu';
import { walletRu } from './fidelity/walletRu';

export const fidelityRu = joinTables(
  SignUpRu,
  myPrizesRu,
  chatbotRu,
  signinRu,
  nurWebviewRu,
  walletRu,
  deleteUserDataRu,
);
