import { useCallback, useState } from 'react';

import { isSoldOut } from '../components/SoldOutBar';
import { isAlone } from '../config/environments';
import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useParams } from '../providers/ParamsProvider';
import { type PrizeRecord, skuOf } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { useUser } from '../providers/UserProvider';
import { apiClient, publicApiClient } from '../services/clients';
import type { BagState } from '../store/bag';
import { orbyStore } from '../store/orbyStore';
import { skuPrice } from '../utils/skuPrice';
import { isDone } from './outcome';
import { reloadBag } from './reload';
import { type Code, buildProof, spend } from './spend';
import { useOnce } from './useOnce';

const COUNTRY = '55';

/** What the member has seen of a bag, and agrees to. The back-end writes it in more than one way. */
const getConfirmedContent = ({ cartAmount, data }: BagState) =>
  JSON.stringify([
    Number(cartAmount),
    data.map((item) => `${item.catRefId} ${Number(item.quantity)} ${!isSoldOut(item)}`).sort(),
  ]);

/** Exchanges the member's points for prizes: once, however often it is asked to. */
export const [VoucherProvider, useVoucher] = createProvider(() => {
  const { partner } = useParams();
  const { memberNumberContext } = useMain();
  const { MemberNumber = memberNumberContext } = useUser().user;
  const { productDetail, refreshProductDetail } = useProductDetail();
  const [cellPhone, setCellPhone] = useState('');
  const { outcome, isLoading, once, forget } = useOnce();

  const clearVoucher = useCallback(() => {
    forget();
    setCellPhone('');
  }, [forget]);

  /** Exchanges points for the prize that is shown, and gives the outcome; nothing while another exchange runs. */
  const getVoucher = useCallback(
    (sku: string, ...code: Code) => {
      const { id, fraudAnalysisRequest, showExtraInfoForRedemption } = productDetail;
      const priceIn = (prize: PrizeRecord) => skuPrice(skuOf(prize, sku) ?? {});
      const points = priceIn(productDetail);
      const phone = showExtraInfoForRedemption && cellPhone.replace(/[^a-z\d]/gi, '');
      const redeem = async () =>
        apiClient.post('voucher/redemption/', {
          MemberNumber,
          ProductNumber: id,
          SKU: sku,
          OriginRedempPartner_c: partner,
          ...(fraudAnalysisRequest && (await buildProof(code))),
          ...(phone && { AdditionalInfo1: { MobileNumberDest: COUNTRY + phone } }),
          Channel: isAlone ? 'CUST_TXN_CHANNEL_APP' : 'ORA_TXN_CHANNEL_MOBILE',
        });
      return once(async () => {
        // The back-end takes what the prize costs by now, and a promotion may have ended.
        const prize = await refreshProductDetail();
        if (!prize) return { lack: 'price' };
        if (priceIn(prize) !== points) return { lack: 'samePrice' };
        return spend(points, redeem, MemberNumber, code);
      });
    },
    [once, MemberNumber, partner, productDetail, refreshProductDetail, cellPhone],
  );

  /** The same for the whole bag, if it still is the one that the member has seen. */
  const sendPayment = useCallback(
    (coupons: readonly string[], ...code: Code) =>
      once(async () => {
        const seen = orbyStore.getState().bag;
        const bag = await reloadBag();
        if (!bag) return { lack: 'bag' };
        if (getConfirmedContent(bag) !== getConfirmedContent(seen)) return { lack: 'sameBag' };
        const pay = async () => publicApiClient.post('cart/payment/', { coupons, ...(await buildProof(code)) });
        const paid = await spend(bag.cartAmount, pay, MemberNumber, code);
        // The back-end may have emptied the bag. Where it is down, it has said so already.
        if (paid.isUnknown && !paid.isTold) void reloadBag();
        return isDone(paid) ? { ...paid, items: bag.data, cartAmount: bag.cartAmount } : paid;
      }),
    [once, MemberNumber],
  );

  return {
    /** What became of the last exchange. */
    voucher: outcome,
    /** Where a prize for a phone number goes. */
    cellPhone,
    isLoading,
    getVoucher,
    sendPayment,
    setCellPhone,
    /** For a new exchange, which may still go to that phone number. */
    forgetOutcome: forget,
    clearVoucher,
  };
});
