import { BaseModel } from './BaseModel';

/** Fiscal authorisation of a receipt. */
export class TaxInfoModel extends BaseModel {
  number: string | number | undefined = undefined;
  serialNumber: string | undefined = undefined;
  qrCode: string | undefined = undefined;
  authorizationProtocol: string | undefined = undefined;
  authorizationDate: string | undefined = undefined;
  /** Access key of the document. */
  key: string | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
