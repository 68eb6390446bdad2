/*
 * Draws two dialogs from the state of one redemption, whose `dialog` value decides which is
 * visible, so they never show together. Closing, checking and continuing are left to the
 * redemption.
 */
import { useState } from 'react';

import { CepAvailabilityModal } from './CepAvailabilityModal';
import { UnavailableStoreModal } from './UnavailableStoreModal';
import type { useRedemption } from './useRedemption';

interface AvailabilityDialogsProps {
  readonly redemption: ReturnType<typeof useRedemption>;
}

/** Dialogs about the availability of a prize that is collected in a store. */
export function AvailabilityDialogs({ redemption }: AvailabilityDialogsProps) {
  const { dialog, hasFailed, closeDialog, handleVerifyCep, continueAnyway } = redemption;
  // Kept while the dialogs are hidden, since only `visible` changes: a CEP typed earlier is still
  // there on reopening.
  const [zipCode, setZipCode] = useState('');
  return (
    <>
      <CepAvailabilityModal
        visible={dialog === 'cep'}
        handleVisible={closeDialog}
        handleChange={setZipCode}
        zipCode={zipCode}
        handleVerifyCep={handleVerifyCep}
      />
      <UnavailableStoreModal
        visible={dialog === 'noStore'}
        handleVisible={closeDialog}
        hasError={hasFailed}
        onContinue={continueAnyway}
      />
    </>
  );
}
