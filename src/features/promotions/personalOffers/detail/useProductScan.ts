import { useEffect, useRef, useState } from 'react';

import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE, requestPermission } from '@/core/device/permissions';
import type { OfferProduct } from '@/core/models/Offer';

const TIMEOUT_MS = 15_000;

/** `asking`: the back-end searches the scanned code among the offer's products. */
type Phase = 'closed' | 'refused' | 'reading' | 'asking' | 'notFound' | 'failed';

interface ProductScan {
  /** Products that are loaded so far. */
  readonly products: readonly OfferProduct[] | undefined;
  /** Results of the search for the code; undefined when it failed. */
  readonly filteredProducts: readonly OfferProduct[] | undefined;
  readonly isFiltering: boolean;
  /** Searches for the scanned code. */
  readonly onRead: (code: string) => void;
  /** Called when the customer leaves a scan result. */
  readonly onReset: () => void;
}

/** State of the scanner that checks whether an offer covers a product. */
export function useProductScan({ products, filteredProducts, isFiltering, onRead, onReset }: ProductScan) {
  const [phase, setPhase] = useState<Phase>('closed');
  if (phase === 'asking' && !isFiltering) {
    if (filteredProducts?.length) setPhase('closed');
    else setPhase(filteredProducts ? 'notFound' : 'failed');
  }
  // A ref, since the camera may report the code again before the next render.
  const isRead = useRef(false);

  useEffect(() => {
    if (phase !== 'reading') return undefined;
    isRead.current = false;
    const timer = setTimeout(() => setPhase('failed'), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  const leave = (next: Phase) => () => {
    setPhase(next);
    if (isRead.current) onReset();
  };

  return {
    phase,
    open() {
      requestPermission(PERMISSION_TYPE.CAMERA, async () => {
        const status = await checkPermission(PERMISSION_TYPE.CAMERA);
        if (status === PERMISSION_STATUS.GRANTED) setPhase('reading');
        else if (status === PERMISSION_STATUS.DENIED || status === PERMISSION_STATUS.BLOCKED) setPhase('refused');
      });
    },
    close: leave('closed'),
    /** Continues after a message. */
    resume: leave('reading'),
    read({ data }: { readonly data: string }) {
      if (phase !== 'reading' || isRead.current) return;
      isRead.current = true;
      const isLoaded = !!products?.some(({ eans }) => eans?.includes(data));
      onRead(data);
      setPhase(isLoaded ? 'closed' : 'asking');
    },
  };
}
