import { randomUUID } from 'node:crypto';

import type { Answer, World } from './routes.ts';
import { textOf } from './rules.ts';

interface Held {
  readonly token: string;
  readonly phone: string;
  code: string;
}

/**
 * The partner programme's fraud check. It holds an operation up until the code that it has sent to the member's phone
 * comes back with the same request.
 */
export class FraudCheck {
  private readonly held = new Map<string, Held>();
  private readonly send: World['send'];

  constructor(send: World['send']) {
    this.send = send;
  }

  /** Sends a code to the phone: thirteen digits. */
  requireCode(phone: string): Answer {
    const [transaction, token] = [randomUUID(), randomUUID()];
    this.held.set(transaction, { token, phone, code: '' });
    this.sendCode(transaction);
    return this.refusal(transaction, token);
  }

  /** Sends another code for the same operation. */
  sendCode(transaction: string) {
    const held = this.held.get(transaction);
    if (!held) return false;
    held.code = String(Math.floor(Math.random() * 1_000_000)).padStart(6, '0');
    this.send({ kind: 'sms', to: held.phone, text: `Orby: seu código é ${held.code}.`, code: held.code });
    return true;
  }

  /** The phone whose code the request carries, which works once; "wrong" for another code, nothing without one. */
  proofOf(body?: Readonly<Record<string, unknown>>) {
    if (!body || !('MFA_Code' in body)) return undefined;
    const transaction = textOf(body.MFA_TransactionID);
    const held = this.held.get(transaction);
    if (!held || held.token !== textOf(body.MFA_Token) || held.code !== textOf(body.MFA_Code)) return 'wrong';
    this.held.delete(transaction);
    return held.phone;
  }

  /** A wrong code: another may be tried for the same operation. */
  refusal = (TransactionID: unknown, Token: unknown): Answer => ({
    status: 403,
    body: { Fraud: false, Authorized: false, Token, TransactionID },
  });
}

/** Nobody gets past this one. */
export const fraud: Answer = { status: 403, body: { Fraud: true, Authorized: false } };
