import { useBackPress } from '@/platform/backButton/useBackPress';

const ignore = () => {};

/** Disables the device's back button while a request runs that must not be sent twice. */
export const useBlockBackButton = (isSending: boolean) => useBackPress(isSending ? ignore : undefined);
