import { useCallback, useState } from 'react';

import { isSoldOut } from '../components/SoldOutBar';
import { isStandalone } from '../config/environments';
import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useParams } from '../providers/ParamsProvider';
import { type PrizeRecord, skuOf } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { useUser } from '../providers/UserProvider';
import { apiClient, publicApiClient } from '../services/clients';
import { BAG_PAYMENT, sentOperations } from '../services/operations';
import type { BagState } from '../store/bag';
import { orbyStore } from '../store/orbyStore';
import { skuPrice } from '../utils/skuPrice';
import { isDone } from './outcome';
import { reloadBag } from './reload';
import { type Code, buildProof, spend } from './spend';
import { useSingleRun } from './useSingleRun';

const COUNTRY = '55';

/** Reduces the bag to what the member confirms, since the back-end formats the same bag in different ways. */
const getConfirmedContent = ({ cartAmount, data }: BagState) =>
  JSON.stringify([
    Number(cartAmount),
    data.map((item) => `${item.catRefId} ${Number(item.quantity)} ${!isSoldOut(item)}`).sort(),
  ]);

/** Exchanges points for prizes. Repeated calls never exchange twice. */
export const [VoucherProvider, useVoucher] = createProvider(() => {
  const { partner } = useParams();
  const { memberNumberContext } = useMain();
  const { MemberNumber = memberNumberContext } = useUser().user;
  const { productDetail, refreshProductDetail } = useProductDetail();
  const [cellPhone, setCellPhone] = useState('');
  const { outcome, isLoading, runOnce, clearOutcome } = useSingleRun();

  const clearVoucher = useCallback(() => {
    clearOutcome();
    setCellPhone('');
  }, [clearOutcome]);

  /**
   * Exchanges points for one SKU of the opened prize. Resolves to the outcome, or to undefined while another exchange
   * is running.
   */
  const getVoucher = useCallback(
    (sku: string, ...code: Code) => {
      const { id, fraudAnalysisRequest, showExtraInfoForRedemption } = productDetail;
      const priceIn = (prize: PrizeRecord) => skuPrice(skuOf(prize, sku) ?? {});
      const points = priceIn(productDetail);
      const phone = showExtraInfoForRedemption && cellPhone.replace(/[^a-z\d]/gi, '');
      const redeem = async () =>
        apiClient.submit('voucher/redemption/', {
          MemberNumber,
          ProductNumber: id,
          SKU: sku,
          OriginRedempPartner_c: partner,
          ...(fraudAnalysisRequest && (await buildProof(code))),
          ...(phone && { AdditionalInfo1: { MobileNumberDest: COUNTRY + phone } }),
          Channel: isStandalone ? 'CUST_TXN_CHANNEL_APP' : 'ORA_TXN_CHANNEL_MOBILE',
        });
      return runOnce(async () => {
        // The back-end charges the current price, which may have changed since the page was opened.
        const prize = await refreshProductDetail();
        if (!prize) return { obstacle: 'priceUnavailable' };
        if (priceIn(prize) !== points) return { obstacle: 'priceChanged' };
        return spend(`prize ${sku}`, points, redeem, MemberNumber, code);
      });
    },
    [runOnce, MemberNumber, partner, productDetail, refreshProductDetail, cellPhone],
  );

  /** Exchanges the whole bag, provided that it still has the content which the member confirmed. */
  const sendPayment = useCallback(
    (coupons: readonly string[], ...code: Code) =>
      runOnce(async () => {
        const seen = orbyStore.getState().bag;
        const bag = await reloadBag();
        if (!bag) return { obstacle: 'bagUnavailable' };
        // The last payment has emptied the bag after the member looked for its result.
        if (bag.data.length === 0 && (await sentOperations.restore()).has(BAG_PAYMENT)) return { isUnknown: true };
        if (getConfirmedContent(bag) !== getConfirmedContent(seen)) return { obstacle: 'bagChanged' };
        const pay = async () => publicApiClient.submit('cart/payment/', { coupons, ...(await buildProof(code)) });
        const paid = await spend(BAG_PAYMENT, bag.cartAmount, pay, MemberNumber, code);
        // The exchange may have emptied the bag.
        if (paid.isUnknown) void reloadBag();
        return isDone(paid) ? { ...paid, items: bag.data, cartAmount: bag.cartAmount } : paid;
      }),
    [runOnce, MemberNumber],
  );

  return {
    /** Outcome of the last exchange. */
    voucher: outcome,
    /** Phone number for prizes that are sent to one. */
    cellPhone,
    isLoading,
    getVoucher,
    sendPayment,
    setCellPhone,
    /** Clears the outcome but keeps the phone number, for a new exchange. */
    clearOutcome,
    clearVoucher,
  };
});
