/*
 * Holds one history entry, bound from source with an optional mapper.
 */
import { BaseModel, type Mapper } from './BaseModel';

/** Entry of the notification history. */
export class Notification extends BaseModel {
  id: string | undefined = undefined;
  bpartner: string | undefined = undefined;
  title: string | null | undefined = undefined;
  body: string | null | undefined = undefined;
  /** "HH:mm DD/MM/YYYY". */
  sendDate: string | undefined = undefined;
  /**
   * Undefined until a source supplies it, so a strict comparison with false doesn't match an entry
   * whose read state is unknown.
   */
  wasRead: boolean | undefined = undefined;
  /** Link to open. */
  action: string | null | undefined = undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
