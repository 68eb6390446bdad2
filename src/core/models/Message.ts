import { BaseModel } from './BaseModel';

/** Push message that the customer has opened. */
export class Message extends BaseModel {
  messageId: string | undefined = undefined;
  title: string | null | undefined = undefined;
  subtitle: string | null | undefined = undefined;
  body: string | null | undefined = undefined;
  data: Readonly<Record<string, unknown>> | null | undefined = undefined;
  sound: string | null | undefined = undefined;
  /** Time at which the app handled the message, "HH:mm DD/MM/YYYY". */
  dateTime: string | undefined = undefined;
  /** Link to open. */
  action: string | null | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
