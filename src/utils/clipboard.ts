import { clipboard } from '@/platform/clipboard/clipboard';

/** Resolves to whether the text was copied. */
export const copyToClipboard = (text: string) =>
  clipboard.write(text).then(
    () => true,
    () => false,
  );

/** Resolves to the clipboard's text; "" when the customer or the system refuses access. */
export const pasteClipboard = () => clipboard.read().catch(() => '');
