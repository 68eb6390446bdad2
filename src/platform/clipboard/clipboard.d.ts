/** The system's clipboard. Both functions reject when the customer or the system refuses access. */
export interface Clipboard {
  write(text: string): Promise<unknown>;
  read(): Promise<string>;
}
export declare const clipboard: Clipboard;
