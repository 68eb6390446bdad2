import { getText } from '@/core/getText';
import { copyToClipboard } from '@/utils/clipboard';

import { ToastrService } from '../popups/ToastrService';
import { CodeBox } from './CodeBox';

export interface ZOVCopyToClipboardProps {
  code: string;
  /** What the code is called, as a finished text. */
  label: string;
  /** The toast after copying. */
  feedback?: string | undefined;
}

/** A code to hand over, such as a voucher's, with a button that copies it. */
export function ZOVCopyToClipboard({ code, label, feedback }: ZOVCopyToClipboardProps) {
  const copy = async () => {
    const isCopied = await copyToClipboard(code);
    ToastrService.show(
      isCopied ? feedback || getText('copy-to-clipboard:copy:success-toast', { code }) : 'unexpected:error',
    );
  };
  // Read letter by letter, and once only.
  const spelledCode = Array.from(code).join(' ');
  return (
    <CodeBox
      code={code}
      label={`${label}:`}
      spokenCode={getText('copy-to-clipboard:label:accessibility', { label, code: spelledCode })}
      spokenButton={getText('copy-to-clipboard:copy:accessibility', { label })}
      onCopy={() => void copy()}
    />
  );
}
