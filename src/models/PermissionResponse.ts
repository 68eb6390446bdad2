import { BaseModel } from './BaseModel';

/** A customer's answer to a question for a permission. */
export class PermissionResponse extends BaseModel {
  name = '';
  allowed = false;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
