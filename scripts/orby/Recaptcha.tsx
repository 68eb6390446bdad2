import { type Ref, useImperativeHandle } from 'react';

interface RecaptchaProps {
  readonly ref: Ref<{ readonly open: () => void }>;
  readonly onVerify: (token: string) => void;
}

/** Replaces the check against robots, which the local back-end can't verify: it always passes. */
export function Recaptcha({ ref, onVerify }: RecaptchaProps) {
  useImperativeHandle(ref, () => ({ open: () => onVerify('passed') }), [onVerify]);
  return null;
}
