import type { Clipboard } from './clipboard';

export const clipboard: Clipboard = {
  // Without a secure address the browser has no clipboard at all: then this rejects, too.
  write: async (text) => navigator.clipboard.writeText(text),
  read: async () => navigator.clipboard.readText(),
};
