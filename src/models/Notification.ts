import { BaseModel, type Mapper } from './BaseModel';

/** An entry of what the customer was told. */
export class Notification extends BaseModel {
  id: string | undefined = undefined;
  bpartner: string | undefined = undefined;
  title: string | null | undefined = undefined;
  body: string | null | undefined = undefined;
  /** "HH:mm DD/MM/YYYY". */
  sendDate: string | undefined = undefined;
  wasRead: boolean | undefined = undefined;
  /** The link that it opens. */
  action: string | null | undefined = undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
