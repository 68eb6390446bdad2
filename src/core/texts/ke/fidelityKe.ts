import { joinTables } from '@/utils/joinTables';

import { chatbotKe } from './fidelity/chatbotKe';
import { deleteUserDataKe } from './fidelity/deleteUserDataKe';
import { myPrizesKe } from './fidelity/myPrizesKe';
import { nurWebviewKe } from './fidelity/nurWebviewKe';
import { signinKe } from './fidelity/signinKe';
import { SignUpKe } from './fidelity/SignUpKe';
import { walletKe } from './fidelity/walletKe';

export const fidelityKe = joinTables(
  SignUpKe,
  myPrizesKe,
  chatbotKe,
  signinKe,
  nurWebviewKe,
  walletKe,
  deleteUserDataKe,
);
