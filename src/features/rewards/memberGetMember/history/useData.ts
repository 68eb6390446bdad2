/*
 * Turns the voucher history in the state into rows for the history list. Each status has a fixed
 * label, colour and text, and the sign of an amount is split off into the row's transaction.
 * Entries that can't be shown are dropped first, then days left without entries.
 */
import { useMemo } from 'react';

import { ZOVMgmHistoricItemType as STATUS } from '@/core/enums/ZOVMgmHistoricItemType';
import { ZOVTransactionEnum as TRANSACTION } from '@/core/enums/ZOVTransactionEnum';
import { getText, type TextKey } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import type { ColorName } from '@/theme/styleVariables';
import { Money } from '@/utils/Money';

import type { VoucherDay, VoucherEntry } from '../MemberGetMemberService';
import { selectMemberGetMember } from '../selectors';
import type { HistoryRow } from './ZOVTransferCard';

interface Look {
  readonly label: TextKey;
  readonly color: ColorName;
  readonly text: TextKey;
}

/**
 * The Record type demands an entry for every status, so a new one in the enum fails to compile
 * until it gets a look here.
 */
const looks: Readonly<Record<STATUS, Look>> = {
  [STATUS.AVAILABLE]: {
    label: 'mgm:historic:card:label:available',
    color: brandSelect({ ru: '$primaryColorV2Colors', ke: '$supportColorPositiveV2Colors' } as const),
    text: 'mgm-voucher-historic:available-text',
  },
  [STATUS.USED]: {
    label: 'mgm:historic:card:label:used',
    color: '$darkGrayV2Colors',
    text: 'mgm-voucher-historic:used-text',
  },
  [STATUS.EXPIRED]: {
    label: 'mgm:historic:card:label:expired',
    color: '$supportColorNegativeV2Colors',
    text: 'mgm-voucher-historic:expired-text',
  },
};

function toRow({ uniqueKey, status, value, name }: VoucherEntry): HistoryRow {
  // Needs a known status: for any other, looks has no entry and this line would throw. toRows
  // filters for that beforehand.
  const { label, color, text } = looks[status];
  // An available voucher of 10 is an increase; an expired one of 10 and an available one of -5 are
  // decreases. The value is then formatted without its sign, which the card adds.
  const isGone = value < 0 || status !== STATUS.AVAILABLE;
  return {
    uniqueKey,
    status: { text: label, color },
    text: getText(text, { name }),
    value: Money.reais(Math.abs(value)),
    transaction: isGone ? TRANSACTION.DECREASE : TRANSACTION.INCREASE,
  };
}

/** Leaves out entries with an unknown status. */
const toRows = (historic: readonly VoucherDay[]) =>
  historic
    .map(({ day, statement }) => ({ day, statement: statement.filter(({ status }) => status in looks).map(toRow) }))
    .filter(({ statement }) => statement.length > 0);

/** Returns the voucher history as rows; null when it is empty. */
export function useData() {
  const { historic, loading, error } = useAppSelector(selectMemberGetMember);
  // The reducer keeps the same array while only flags change, so rows are rebuilt only for a new
  // history.
  const rows = useMemo(() => toRows(historic), [historic]);
  // Null instead of an empty list makes ZOVHistory show its error or empty state.
  return { history: rows.length > 0 ? rows : null, loading, error };
}
