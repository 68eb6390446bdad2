/** The phone's status bar. Does nothing in a browser. */
export interface StatusBar {
  setHidden(hidden: boolean): void;
  /** Sets the colour of the bar's texts and icons. */
  setStyle(style: 'dark-content' | 'light-content'): void;
  /** Sets the root view's background on Android, where the status bar is transparent. */
  setBackgroundColor(color: string): void;
}
export declare const statusBar: StatusBar;
