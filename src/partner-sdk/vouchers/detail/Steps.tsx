/*
 * Maps an item's status to a position in a fixed row of four steps, and marks that position as
 * reached or failed. A status that is missing or not in the table is shown as a successful first
 * step.
 */
import { Stepper } from '../../design-system/Stepper';

interface Progress {
  /**
   * Counted from 1, so step 2 belongs to names[1].
   */
  readonly step: number;
  readonly isFailed?: true;
  /** Replaces the step's own name. */
  readonly name?: string;
}

/** Ready for collection; the only status that allows a cancellation. */
export const READY = 'DELIVERY_IN_PROGRESS';

const names = ['Troca concluída', 'Confirmado pelo parceiro', 'Pronto para retirar', 'Retirado com Sucesso'];

/**
 * CANCELLED_SUBORDER_SELLER, for example, gives step 2 as an error, and names[1] is replaced by
 * "Cancelado pelo parceiro", while the other three names stay. Entries without a name of their own
 * keep the step's usual one.
 */
const byStatus = new Map<string, Progress>([
  ['CANCELLED_PAYMENT', { step: 1, isFailed: true }],
  ['CANCELLED_SUBORDER_MANUAL', { step: 1, isFailed: true, name: 'Troca cancelada' }],
  ['CANCELLED_ANTI_FRAUD', { step: 1, isFailed: true }],
  ['SELLER_APPROVED', { step: 2 }],
  ['CANCELLED_SUBORDER_SELLER', { step: 2, isFailed: true, name: 'Cancelado pelo parceiro' }],
  ['CANCELLED_SELLER', { step: 2, isFailed: true }],
  ['CANCELLED_SELLERC', { step: 2, isFailed: true }],
  [READY, { step: 3 }],
  ['EXPIRED_VOUCHER', { step: 3, isFailed: true }],
  ['CANCELLED_SUBORDER_CLIENT', { step: 3, isFailed: true }],
  ['COMPLETED_SHIPMENT', { step: 4 }],
]);

/** Progress of an order's item. */
export function Steps({ statusCode }: { readonly statusCode: string | null | undefined }) {
  const { step, isFailed, name }: Progress = byStatus.get(statusCode ?? '') ?? { step: 1 };
  return (
    <Stepper
      array={names.map((own, at) => ({ name: at === step - 1 ? (name ?? own) : own }))}
      currentStep={step}
      currentStatus={isFailed ? 'error' : 'success'}
      containerWidth={80}
    />
  );
}
