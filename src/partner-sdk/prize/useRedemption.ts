import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import settings from '#settings';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isAlone } from '../config/environments';
import { useVoucher } from '../exchange/VoucherProvider';
import { useGeolocation } from '../providers/GeolocationProvider';
import { type Found, isWholeCep, useLocations } from '../providers/LocationsProvider';
import type { PrizeRecord, Sku } from '../providers/prizeRecord';
import { push } from '../services/navigation';
import { addItemToCart } from '../store/bag';
import { selectMultItens } from '../store/configFeature';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { useMemberPosition } from './useMemberPosition';

const WITHOUT_BAG = 'notCartProductType';
/** An iPhone opens no window as long as another one closes. */
const CLOSING_MS = 100;

/** Takes a prize into the bag, or straight to its exchange. One that is collected in a store is looked for there first. */
export function useRedemption(productId: string, prize: PrizeRecord, sku: Sku | undefined) {
  const { trackScreenView, trackAdjustEvent } = useAnalytics();
  const hasBag = useOrbySelector(selectMultItens);
  const { cellPhone } = useVoucher();
  const { locations, getLocations } = useLocations();
  const { cep: typedCep, setCEP } = useGeolocation();
  // The page of the stores keeps each digit as it is typed.
  const cep = isWholeCep(typedCep) ? typedCep : '';
  const { latitude, longitude } = useMemberPosition();
  const dispatch = useOrbyDispatch();
  const [dialog, setDialog] = useState<'cep' | 'noStore'>();
  const [hasFailed, setFailed] = useState(false);

  // One press counts until the prize has the focus again.
  const isBusy = useRef(false);
  const isShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isShown.current = true;
      isBusy.current = false;
      return () => {
        isShown.current = false;
      };
    }, []),
  );
  const once = (run: (chosen: Sku) => void | Promise<void>) => {
    if (isBusy.current || !sku) return;
    isBusy.current = true;
    void run(sku);
  };
  const ask = (next: typeof dialog) => {
    setDialog(next);
    isBusy.current = false;
  };

  function redeem(chosen: Sku) {
    setDialog(undefined);
    trackAdjustEvent(settings.ORBY_REDEMPTION_EVENT);
    if (!hasBag) return push('NoCartBag', { sku: chosen });
    const phone = prize.showExtraInfoForRedemption ? cellPhone : null;
    dispatch(addItemToCart({ productId, catRefId: chosen.repositoryId, quantity: '1', phone }));
    push('Bag', { sku: chosen });
  }

  function proceed(found: Found, chosen: Sku) {
    // The member may have left the prize meanwhile, or closed the window that asks.
    if (!isShown.current || !isBusy.current) return;
    setFailed(found === 'error');
    if (found === 'found') redeem(chosen);
    else ask('noStore');
  }

  const fetchNearbyLocations = ({ partnerCode, repositoryId }: Sku, postalCode: string) =>
    postalCode
      ? getLocations(postalCode, '', '', partnerCode, repositoryId)
      : getLocations('', latitude, longitude, partnerCode, repositoryId);

  async function checkAvailabilityAndRedeem(chosen: Sku) {
    let found: Found = latitude ? await fetchNearbyLocations(chosen, '') : 'not found';
    if (cep && found !== 'found' && !(isAlone && latitude)) found = await fetchNearbyLocations(chosen, cep);
    if (found !== 'found') trackScreenView('page-view', 'disponibilidade-nao-disponivel');
    proceed(found, chosen);
  }

  return {
    dialog,
    /** The last lookup of stores got no answer. */
    hasFailed,
    closeDialog: () => ask(undefined),
    redeemNow: () =>
      once((chosen) => {
        if (prize.type === WITHOUT_BAG) return push('NoCartBag', { sku: chosen });
        const isCollected = prize.showLocations !== false && prize.showLocations !== 0;
        if (!isCollected || locations.length > 0) return redeem(chosen);
        if (prize.showLocations && (cep || latitude)) return checkAvailabilityAndRedeem(chosen);
        return ask('cep');
      }),
    handleVerifyCep: (digits: string) =>
      once(async (chosen) => {
        setCEP(digits);
        const found = await fetchNearbyLocations(chosen, digits);
        setDialog(undefined);
        await new Promise((resolve) => setTimeout(resolve, CLOSING_MS));
        proceed(found, chosen);
      }),
    continueAnyway: () => once(redeem),
  };
}
