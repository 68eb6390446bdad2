import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { CreateUser } from '@/models/CreateUser';

export interface Registered {
  readonly content: { readonly id: string };
}

interface CellphoneCodeAnswer {
  /** Milliseconds until another code may be asked for. */
  readonly timeToExpireValidationCode: number;
  readonly messageToCustomer: string;
}

/** Checks, registers and edits customers. */
export class SerasaService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  validateCpf(cpf: string) {
    return this.post('v2/customer/validate/info/document', { cpf });
  }

  isEmailValid(email: string, cpf: string) {
    return this.post('v2/customer/validate/info/email', { email, cpf });
  }

  save(record: CreateUser) {
    return this.post<Registered>('v3/customer/save?userOrigin=app', record);
  }

  /** Fields that are left out stay as they are. */
  edit(record: Partial<CreateUser> & { readonly firebaseToken?: string }) {
    return this.put<Registered>('v3/customer/save?userOrigin=app', record);
  }

  /** Whether these belong together. The date is "YYYY-MM-DD". */
  validatePersonalData({ cpf, firstName, birthDate }: Readonly<Record<'cpf' | 'firstName' | 'birthDate', string>>) {
    return this.post('v2/customer/validate/info/personal', { cpf, firstName, birthDate });
  }

  /** Sends a code by SMS. */
  getNewValidationCellphoneToken(cpf: string, telefone: string) {
    const body = { cpf, telefone };
    return this.noAuthenticationPost<CellphoneCodeAnswer>('v2/customer/request/sms/validate/register', body);
  }

  validateCellphoneToken(cpf: string, verificationCode: string) {
    return this.noAuthenticationPost('v2/customer/sms/validate/register/verify-code', { cpf, verificationCode });
  }

  /** Asks for the end of the membership and of everything that is kept of the customer. */
  deleteUserData() {
    return this.delete('v3/customer/request-delete');
  }
}
