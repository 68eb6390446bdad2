/*
 * Describes the state and actions of a points transfer and creates the provider and hook that
 * share them. The shared value starts as an empty object, so consumers have to allow for each
 * member being undefined.
 */
import { createProvider } from '../providers/createProvider';

export interface PointsTransfer {
  /** The recipient's CPF with its mask. */
  toMemberNumber: string;
  points: string;
  pointsTransferValidationData:
    | { readonly Checked?: boolean; readonly FirstName?: string; readonly LastName?: string }
    | undefined;
  /** What became of the last transfer. */
  pointsTransferData: {
    readonly status?: number;
    readonly code?: string;
    readonly message?: string;
    readonly title?: string;
    readonly buttonText?: string;
    readonly MFA_Token?: string;
    readonly MFA_TransactionID?: string;
    readonly Authorized?: boolean;
    readonly Fraud?: boolean;
  };
  loading: boolean;
  getPointsTransferValidation(): Promise<void>;
  sendPointsTransfer(code?: string, token?: string, transactionId?: string, capability?: string): Promise<unknown>;
  setToMemberNumber(cpf: string): void;
  setPoints(points: string): void;
  cleanTransferData(clearRecipient?: boolean): void;
}

/**
 * `Partial` is what lets `{}` pass as the value: `loading` reads as undefined, and an action needs
 * `?.` or a check before the call.
 */
export const [PointsTransferProvider, usePointsTransfer] = createProvider((): Partial<PointsTransfer> => ({}));
