import { sheet } from '@/theme/sheet';

/** Each step is as high, with its button at the foot. */
export const stepStyles = sheet({
  step: { minHeight: 262, marginBottom: 16 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 16 },
  button: { width: '100%', margin: 0 },
});
