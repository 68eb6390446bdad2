import { type Ref, useImperativeHandle } from 'react';

interface RecaptchaProps {
  readonly ref: Ref<{ readonly open: () => void }>;
  readonly onVerify: (token: string) => void;
}

/** Stands in for the challenge, which the local back-end can't judge: everybody passes at once. */
export function Recaptcha({ ref, onVerify }: RecaptchaProps) {
  useImperativeHandle(ref, () => ({ open: () => onVerify('passed') }), [onVerify]);
  return null;
}
