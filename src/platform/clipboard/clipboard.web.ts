import type { Clipboard } from './clipboard';

export const clipboard: Clipboard = {
  // Without HTTPS `navigator.clipboard` is undefined; being async turns that error into a rejection.
  write: async (text) => navigator.clipboard.writeText(text),
  read: async () => navigator.clipboard.readText(),
};
