/*
 * Decides how a cashback movement looks: its icon, title, colours, sign and date text. getConfig
 * asks lookOf for a constant look, then adds the formatted amount and date. Special cases are
 * tested before the table of statuses, and plain credit and debit looks are the fallback.
 */
import { ZOVCashbackTransactionStatusEnum as STATUS } from '@/core/enums/ZOVCashbackTransactionStatusEnum';
import { ZOVCashbackTransactionTypeEnum as TYPE } from '@/core/enums/ZOVCashbackTransactionTypeEnum';
import type { TextKey } from '@/core/getText';
import type { IconName } from '@/theme/icons/iconList';
import type { ColorName } from '@/theme/styleVariables';
import { formatDateWithComparative } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';
import { Money } from '@/utils/Money';

import type { CashbackTransaction } from '../cashback';

interface Look {
  readonly icon: IconName;
  readonly title: TextKey;
  readonly iconColor: ColorName;
  /**
   * Picks the amount's format and is removed before the look is returned, so the row never
   * receives it.
   */
  readonly isNegative?: boolean;
  /** Whether the title is struck through. */
  readonly customTitle?: boolean;
}

const good = '$supportColorPositiveV2Colors';
const bad = '$supportColorNegativeV2Colors';

const credit: Look = { icon: 'cashback', title: 'wallet:cashback:transaction-title:cashback', iconColor: good };
const debit: Look = {
  icon: 'voucher-redeem',
  title: 'wallet:cashback:transaction-title:redeem',
  iconColor: '$darkGrayV2Colors',
  isNegative: true,
};
/**
 * Keeps the icon, colour and positive sign of a credit and changes just the title.
 */
const reversal: Look = { ...credit, title: 'wallet:cashback:transaction-title:reversal' };

/** Looks of credits and debits by status. A status that isn't listed looks finished. */
const looks: { readonly [Status in STATUS]?: readonly [credit: Look, debit: Look] } = {
  [STATUS.PENDING]: [
    {
      icon: 'pending-cashback',
      title: 'wallet:cashback:transaction-title:pending-cashback',
      iconColor: '$buttercup',
    },
    {
      icon: 'pending-voucher',
      title: 'wallet:cashback:transaction-title:pending-redeem',
      iconColor: '$buttercup',
      isNegative: true,
    },
  ],
  [STATUS.CANCELLED]: [
    { ...credit, icon: 'cashback-error', iconColor: bad, customTitle: true },
    { ...debit, icon: 'voucher-error', iconColor: bad, customTitle: true },
  ],
};
/**
 * Stands outside the table because it serves credits and debits alike, with a minus sign for both.
 */
const expired: Look = {
  icon: 'cashback-error',
  title: 'wallet:cashback:transaction-title:expired',
  iconColor: bad,
  isNegative: true,
};
/**
 * Also ignores the type: a credit of 10 that is about to expire reads "- R$ 10,00".
 */
const toExpire: Look = {
  icon: 'pending-cashback',
  title: 'wallet:cashback:transaction-title:to-expire',
  iconColor: bad,
  isNegative: true,
};

/**
 * The order matters. A reversal wins over its status, so a cancelled reversal is titled as a
 * reversal and isn't struck through.
 */
function lookOf(type: TYPE, status: STATUS, isReversal: boolean) {
  if (isReversal) return reversal;
  if (status === STATUS.EXPIRED) return expired;
  if (status === STATUS.TO_EXPIRE) return toExpire;
  const [ofCredit, ofDebit] = looks[status] ?? [credit, debit];
  // Whatever isn't a credit is shown as a debit, unknown types included.
  return type === TYPE.CREDIT ? ofCredit : ofDebit;
}

/** Returns how a movement is shown. */
export function getConfig({
  type,
  value,
  date,
  status = STATUS.FINISHED,
  isReversal = false,
}: Pick<CashbackTransaction, 'type' | 'value' | 'date' | 'status'> & { readonly isReversal?: boolean | undefined }) {
  // The minus sign comes from the look, not from the value. In the date, each non-digit becomes a
  // slash, so "2024-03-08" turns into "2024/03/08" and fits the parse format; an empty date gives
  // an empty text.
  const { isNegative, ...look } = lookOf(type, status, isReversal);
  return {
    ...look,
    valueTransaction: isNegative ? Money.reaisNegative(value) : Money.reais(value),
    dateFormated: date ? formatDateWithComparative(dayjs(date.replace(/\D/g, '/'), 'YYYY/MM/DD'), 'DD [de] MMM') : '',
  };
}
