// Web pages can't prevent screenshots.
export const PreventScreenshotModule = {
  forbid: () => Promise.resolve(),
  allow: () => Promise.resolve(),
};
