import { BaseModel } from './BaseModel';

/** A push message that the customer opened. */
export class Message extends BaseModel {
  messageId: string | undefined = undefined;
  title: string | null | undefined = undefined;
  subtitle: string | null | undefined = undefined;
  body: string | null | undefined = undefined;
  data: Readonly<Record<string, unknown>> | null | undefined = undefined;
  sound: string | null | undefined = undefined;
  /** When the app handled it: "HH:mm DD/MM/YYYY". */
  dateTime: string | undefined = undefined;
  /** The link that it opens. */
  action: string | null | undefined = undefined;

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
