// A page can't keep a browser from taking pictures of it.
export const PreventScreenshotModule = {
  forbid: () => Promise.resolve(),
  allow: () => Promise.resolve(),
};
