/*
 * Holds a receipt's fiscal fields, which stay undefined until the constructor hands its source to
 * `bind`.
 */
import { BaseModel } from './BaseModel';

/** A receipt's fiscal authorisation. */
export class TaxInfoModel extends BaseModel {
  number: string | number | undefined = undefined;
  serialNumber: string | undefined = undefined;
  qrCode: string | undefined = undefined;
  authorizationProtocol: string | undefined = undefined;
  authorizationDate: string | undefined = undefined;
  /** The document's access key. */
  key: string | undefined = undefined;

  constructor(source?: object | null) {
    super();
    // Comes after `super()`, because the field initialisers run when it returns and would reset
    // anything bound earlier.
    this.bind(source);
  }
}
