import { clipboard } from '@/platform/clipboard/clipboard';

/** Resolves to whether the text is on the clipboard. */
export const copyToClipboard = (text: string) =>
  clipboard.write(text).then(
    () => true,
    () => false,
  );

/** The clipboard's text; empty when the customer or the system refuses. */
export const pasteClipboard = () => clipboard.read().catch(() => '');
