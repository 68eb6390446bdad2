/*
 * Takes a press on a prize to the bag, to NoCartBag, or to a dialog that asks for a postal code or
 * reports that no store was found. The redeeming handlers go through runOnce, which sets a latch,
 * and lookups end in proceed, which redeems or opens a dialog. The latch is released by openDialog
 * or by the next focus, so a new branch that neither navigates nor opens a dialog would leave the
 * buttons dead.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import settings from '#settings';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { isStandalone } from '../config/environments';
import { useVoucher } from '../exchange/VoucherProvider';
import { useGeolocation } from '../providers/GeolocationProvider';
import { type LookupResult, isWholeCep, useLocations } from '../providers/LocationsProvider';
import type { PrizeRecord, Sku } from '../providers/prizeRecord';
import { push } from '../services/navigation';
import { addItemToCart } from '../store/bag';
import { selectMultItens } from '../store/configFeature';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { useMemberPosition } from './useMemberPosition';

/**
 * From redeemNow, prizes of this type go straight to NoCartBag, without a store lookup, the bag or
 * the redemption event.
 */
const WITHOUT_BAG = 'notCartProductType';
/** iOS can't open a modal while another one is closing. */
const CLOSING_MS = 100;

/**
 * Adds a prize to the bag, or opens its exchange if it can't lie in the bag. For prizes that are collected, looks for a
 * store first.
 */
export function useRedemption(productId: string, prize: PrizeRecord, sku: Sku | undefined) {
  const { trackScreenView, trackAdjustEvent } = useAnalytics();
  const hasBag = useOrbySelector(selectMultItens);
  const { cellPhone } = useVoucher();
  const { locations, getLocations } = useLocations();
  const { cep: typedCep, setCEP } = useGeolocation();
  // May be incomplete, since the stores page saves each digit.
  const cep = isWholeCep(typedCep) ? typedCep : '';
  const { latitude, longitude } = useMemberPosition();
  const dispatch = useOrbyDispatch();
  const [dialog, setDialog] = useState<'cep' | 'noStore'>();
  const [hasFailed, setFailed] = useState(false);

  // Blocks further presses until the page has the focus again.
  const isBusy = useRef(false);
  // A ref, so that a lookup which ends late reads the current focus and not the one of its own
  // render.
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
  const runOnce = (run: (chosen: Sku) => void | Promise<void>) => {
    // Without a SKU the press is dropped before the latch is set, so nothing has to release it.
    if (isBusy.current || !sku) return;
    isBusy.current = true;
    void run(sku);
  };
  const openDialog = (next: typeof dialog) => {
    setDialog(next);
    // Lets the dialog's own buttons run; on closing, it also makes proceed discard a lookup that
    // is still under way.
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

  function proceed(found: LookupResult, chosen: Sku) {
    // The member may have left the page or closed the dialog meanwhile.
    if (!isShown.current || !isBusy.current) return;
    setFailed(found === 'error');
    if (found === 'found') redeem(chosen);
    else openDialog('noStore');
  }

  const fetchNearbyLocations = ({ partnerCode, repositoryId }: Sku, postalCode: string) =>
    postalCode
      ? getLocations(postalCode, '', '', partnerCode, repositoryId)
      : getLocations('', latitude, longitude, partnerCode, repositoryId);

  async function checkAvailabilityAndRedeem(chosen: Sku) {
    let found: LookupResult = latitude ? await fetchNearbyLocations(chosen, '') : 'not found';
    // Embedded, with a position and CEP 01310100, a first result of 'not found' or 'error' leads
    // to a second lookup by CEP. In the standalone app a known position rules that out, and the
    // first result stands.
    if (cep && found !== 'found' && !(isStandalone && latitude)) found = await fetchNearbyLocations(chosen, cep);
    if (found !== 'found') trackScreenView('page-view', 'disponibilidade-nao-disponivel');
    proceed(found, chosen);
  }

  return {
    dialog,
    /** Whether the last lookup of stores failed. */
    hasFailed,
    closeDialog: () => openDialog(undefined),
    redeemNow: () =>
      runOnce((chosen) => {
        if (prize.type === WITHOUT_BAG) return push('NoCartBag', { sku: chosen });
        // Null and undefined still count as collected: unless stores are already listed, they skip
        // the automatic lookup and end in the CEP dialog.
        const isCollected = prize.showLocations !== false && prize.showLocations !== 0;
        if (!isCollected || locations.length > 0) return redeem(chosen);
        if (prize.showLocations && (cep || latitude)) return checkAvailabilityAndRedeem(chosen);
        return openDialog('cep');
      }),
    handleVerifyCep: (digits: string) =>
      runOnce(async (chosen) => {
        setCEP(digits);
        const found = await fetchNearbyLocations(chosen, digits);
        // Not openDialog, since the latch must stay set during the pause, or proceed would discard
        // the result.
        setDialog(undefined);
        await new Promise((resolve) => setTimeout(resolve, CLOSING_MS));
        proceed(found, chosen);
      }),
    continueAnyway: () => runOnce(redeem),
  };
}
