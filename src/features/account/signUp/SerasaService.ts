import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { CreateUser } from '@/core/models/CreateUser';

export interface Registered {
  readonly content: { readonly id: string };
}

interface CellphoneCodeAnswer {
  /** Milliseconds until another code can be requested. */
  readonly timeToExpireValidationCode: number;
  readonly messageToCustomer: string;
}

/** Validates, registers and edits customers. */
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

  /** Fields that are left out keep their values. */
  edit(record: Partial<CreateUser> & { readonly firebaseToken?: string }) {
    return this.put<Registered>('v3/customer/save?userOrigin=app', record);
  }

  /** Rejects when the data doesn't belong together. The date is formatted as "YYYY-MM-DD". */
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

  /** Requests the end of the membership and the deletion of all customer data. */
  deleteUserData() {
    return this.delete('v3/customer/request-delete');
  }
}
