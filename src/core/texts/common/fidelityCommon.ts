/*
 * Gathers the loyalty area's text tables into one table through joinTables, which runs once when
 * the module loads. Screens' texts stay in small tables by topic, and this module is where they
 * meet.
 */
import { joinTables } from '@/utils/joinTables';

import { chatbot } from './fidelity/chatbot';
import { deleteUserDataCommon } from './fidelity/deleteUserDataCommon';
import { footerTab } from './fidelity/footerTab';
import { forgotPassword } from './fidelity/forgotPassword';
import { header } from './fidelity/header';
import { memberGetMember } from './fidelity/memberGetMember';
import { myAccountCommon } from './fidelity/myAccountCommon';
import { myAddresses } from './fidelity/myAddresses';
import { myCardsCommon } from './fidelity/myCardsCommon';
import { myPrizesCommon } from './fidelity/myPrizesCommon';
import { nurWebview } from './fidelity/nurWebview';
import { prizeDetail } from './fidelity/prizeDetail';
import { resetPassword } from './fidelity/resetPassword';
import { signinCommon } from './fidelity/signinCommon';
import { SignUpCommon } from './fidelity/SignUpCommon';
import { walletCommon } from './fidelity/walletCommon';

/**
 * Importing a table is not enough: it must also be passed here for its keys to take part. Keep
 * keys distinct between tables, which the topic prefixes such as 'wallet:' and 'signin:' help
 * with. myPrizesCommon is empty and adds no keys.
 */
export const fidelityCommon = joinTables(
  myPrizesCommon,
  prizeDetail,
  header,
  footerTab,
  memberGetMember,
  SignUpCommon,
  nurWebview,
  chatbot,
  myAddresses,
  myCardsCommon,
  forgotPassword,
  resetPassword,
  signinCommon,
  myAccountCommon,
  walletCommon,
  deleteUserDataCommon,
);
