import { randomUUID } from 'node:crypto';

import type { Answer, World } from './routes.ts';
import { textOf } from './rules.ts';

interface Held {
  readonly token: string;
  readonly phone: string;
  code: string;
}

/**
 * Fraud check of the partner programme. It holds an operation back until the member repeats the request with the code
 * sent by SMS.
 */
export class FraudCheck {
  private readonly held = new Map<string, Held>();
  private readonly send: World['send'];

  constructor(send: World['send']) {
    this.send = send;
  }

  /** Sends a code to a phone number of thirteen digits. */
  requireCode(phone: string): Answer {
    const [transaction, token] = [randomUUID(), randomUUID()];
    this.held.set(transaction, { token, phone, code: '' });
    this.sendCode(transaction);
    return this.refusal(transaction, token);
  }

  /** Sends a new code for the same operation. */
  sendCode(transaction: string) {
    const held = this.held.get(transaction);
    if (!held) return false;
    held.code = String(Math.floor(Math.random() * 1_000_000)).padStart(6, '0');
    this.send({ kind: 'sms', to: held.phone, text: `Orby: seu código é ${held.code}.`, code: held.code });
    return true;
  }

  /**
   * Returns the phone number whose code the request contains. A code works once; "wrong" for another code, undefined
   * without one.
   */
  proofOf(body?: Readonly<Record<string, unknown>>) {
    if (!body || !('MFA_Code' in body)) return undefined;
    const transaction = textOf(body.MFA_TransactionID);
    const held = this.held.get(transaction);
    if (!held || held.token !== textOf(body.MFA_Token) || held.code !== textOf(body.MFA_Code)) return 'wrong';
    this.held.delete(transaction);
    return held.phone;
  }

  /** Response to a wrong code. The member may try again. */
  refusal = (TransactionID: unknown, Token: unknown): Answer => ({
    status: 403,
    body: { Fraud: false, Authorized: false, Token, TransactionID },
  });
}

/** Response to an operation that is refused for good. */
export const fraud: Answer = { status: 403, body: { Fraud: true, Authorized: false } };
