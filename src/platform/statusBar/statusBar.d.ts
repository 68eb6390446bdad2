/** The phone's status bar. A browser has none. */
export interface StatusBar {
  setHidden(hidden: boolean): void;
  /** The colour of the bar's own texts and icons. */
  setStyle(style: 'dark-content' | 'light-content'): void;
  /** Android draws the app behind a transparent bar: what shows there is the colour of the root view. */
  setBackgroundColor(color: string): void;
}
export declare const statusBar: StatusBar;
