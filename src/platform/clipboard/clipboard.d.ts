/** The system's clipboard. Both operations reject when the customer or the system refuses. */
export interface Clipboard {
  write(text: string): Promise<unknown>;
  read(): Promise<string>;
}
export declare const clipboard: Clipboard;
