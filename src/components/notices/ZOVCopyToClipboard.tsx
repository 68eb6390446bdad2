import { ToastrService } from '@/core/app/ToastrService';
import { getText } from '@/core/getText';
import { copyToClipboard } from '@/utils/clipboard';

import { CodeBox } from './CodeBox';

export interface ZOVCopyToClipboardProps {
  code: string;
  /** Name of the code, as text. */
  label: string;
  /** Text of the toast after copying. */
  feedback?: string | undefined;
}

/** Code, such as a voucher's, with a copy button. */
export function ZOVCopyToClipboard({ code, label, feedback }: ZOVCopyToClipboardProps) {
  const copy = async () => {
    const isCopied = await copyToClipboard(code);
    ToastrService.show(
      isCopied ? feedback || getText('copy-to-clipboard:copy:success-toast', { code }) : 'unexpected:error',
    );
  };
  // Spells the code for screen readers.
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
