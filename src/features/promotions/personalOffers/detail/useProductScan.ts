import { useEffect, useRef, useState } from 'react';

import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE, requestPermission } from '@/core/device/permissions';
import type { OfferProduct } from '@/models/Offer';

const TIMEOUT_MS = 15_000;

/** `asking` while the back-end is asked whether the offer covers what was read. */
type Phase = 'closed' | 'refused' | 'reading' | 'asking' | 'notFound' | 'failed';

interface ProductScan {
  /** Those that are loaded. */
  readonly products: readonly OfferProduct[] | undefined;
  /** What a search among all of the offer's products found; nothing when it failed. */
  readonly filteredProducts: readonly OfferProduct[] | undefined;
  readonly isFiltering: boolean;
  /** Searches for the code. */
  readonly onRead: (code: string) => void;
  /** The offer doesn't cover what was read. */
  readonly onReset: () => void;
}

/** Reads a product's bar code and tells whether the offer covers it. */
export function useProductScan({ products, filteredProducts, isFiltering, onRead, onReset }: ProductScan) {
  const [phase, setPhase] = useState<Phase>('closed');
  if (phase === 'asking' && !isFiltering) {
    if (filteredProducts?.length) setPhase('closed');
    else setPhase(filteredProducts ? 'notFound' : 'failed');
  }
  // The camera reports a code many times a second, also before the next drawing.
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
    /** After a message over the camera. */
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
