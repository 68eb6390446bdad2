/** Blocks and allows screenshots and recordings of the app's window. */
export declare const PreventScreenshotModule: {
  forbid(): Promise<void>;
  allow(): Promise<void>;
};
