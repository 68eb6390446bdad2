/*
 * Turns a transaction's status into a coloured label, and renders nothing for a status that the
 * table lacks.
 */
import { type ColorName, Text } from '../../design-system/Text';

/**
 * Queued and running payments share one text. The key type includes undefined so that a missing
 * status can be looked up without a check.
 */
const payments = new Map<string | undefined, readonly [text: string, color: ColorName]>([
  ['ORA_TXN_STAT_PROCESSED', ['Transação aprovada', 'successDark']],
  ['ORA_TXN_STAT_CNCL', ['Transação cancelada', 'errorDark']],
  ['ORA_TXN_STAT_IN_PROG', ['Transação pendente', 'cautionDark']],
  ['ORA_TXN_STAT_QUEUED', ['Transação pendente', 'cautionDark']],
  ['ORA_TXN_STAT_REJ', ['Transação rejeitada', 'errorDark']],
]);

/** Payment status of a voucher. */
export function PaymentStatus({ status }: { readonly status: string | undefined }) {
  // The empty array leaves both text and color undefined for an unknown status.
  const [text, color] = payments.get(status) ?? [];
  return text ? (
    <Text bold colorName={color}>
      {text}
    </Text>
  ) : null;
}
