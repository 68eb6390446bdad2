/*
 * Joins the card area's text tables into one table when the module loads.
 */
import { joinTables } from '@/utils/joinTables';

import { attendanceCommon } from './nurOpenBanking/attendanceCommon';
import { benefitsCommon } from './nurOpenBanking/benefitsCommon';
import { homeCommon } from './nurOpenBanking/homeCommon';
import { invoiceCommon } from './nurOpenBanking/invoiceCommon';
import { loginCommon } from './nurOpenBanking/loginCommon';
import { myCardCommon } from './nurOpenBanking/myCardCommon';

/**
 * 'common:doubt' and 'common:finish' come from different tables here, so a new 'common:' key must
 * be checked against the others as well.
 */
export const nurOpenBankingCommon = joinTables(
  benefitsCommon,
  loginCommon,
  myCardCommon,
  invoiceCommon,
  attendanceCommon,
  homeCommon,
);
