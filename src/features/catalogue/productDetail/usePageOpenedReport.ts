import { useEffect, useRef } from 'react';

import type { ScreenProps } from '@/components/screen/withBaseScreen';
import { getErpCode } from '@/core/models/delivery';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';

interface Opening extends Pick<ScreenProps, 'sendToAnalytics'> {
  readonly params: Partial<ProductDetailParams> | undefined;
  /** Route of the cart, which may have opened the page. */
  readonly cartRoute: string | undefined;
  /** Additional data; undefined while it is still loading. */
  readonly data: object | undefined;
}

/** Reports once that the page was opened, and from which screen. */
export function usePageOpenedReport({ params, cartRoute, data, sendToAnalytics }: Opening) {
  const erpCode = useAppSelector(getErpCode);
  const isReported = useRef(false);
  useEffect(() => {
    if (isReported.current || !data) return;
    isReported.current = true;
    sendToAnalytics({
      erpCode,
      ...(params?.detailedFromCart && { previousScreenName: cartRoute }),
      ...params?.analyticsShowcaseData,
      ...data,
    });
  }, [erpCode, params, cartRoute, data, sendToAnalytics]);
}
