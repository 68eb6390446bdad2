import { BaseModel } from './BaseModel';

/** The customer's decision about a permission. */
export class PermissionResponse extends BaseModel {
  name = '';
  allowed = false;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
