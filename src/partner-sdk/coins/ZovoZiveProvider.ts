/*
 * Holds the state that the coin pages share: coin balance, fees, price, a common loading flag and
 * the mark for the page that refreshes itself. Balance, fees and price each have a loader, whose
 * response passes through a reader that replaces missing values. Requests for terms, consent and
 * orders run through one wrapper, which sets the loading flag and returns errors as results. An
 * order carries the price held at that moment, or null if there is none, so the price has to be
 * loaded first.
 */
import { useCallback, useState } from 'react';

import { ipAddress } from '@/platform/network/network';

import { isDone, submitOnce } from '../exchange/outcome';
import { usePointsTransfer } from '../points/PointsTransferProvider';
import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useUser } from '../providers/UserProvider';
import { coinCatalogClient, coinClient } from '../services/clients';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../store/hooks';
import { CONVERSION_TYPE, type ConversionType, LEAST_POINTS, NOT_OBTAINED } from './conversion';
import { useLatestResponse } from './useLatestResponse';

interface BalanceResponse {
  readonly balance?: { readonly zovoZiveAmount?: number; readonly zovoZiveCurrencyValue?: number };
  readonly millisecondsToRefresh?: number;
}
interface FeesResponse {
  readonly convertFeePercentage?: number;
  readonly deconvertFeePercentage?: number;
  readonly showZovoziveAsUnit?: boolean;
}

const CREATED = 201;

/**
 * The || operator replaces 0 as well as a missing amount, so hasNoCoins must look at the raw
 * value. An amount of 0 gives NOT_OBTAINED with hasNoCoins true; a response without a balance
 * gives NOT_OBTAINED with hasNoCoins false.
 */
const readBalance = ({ balance, millisecondsToRefresh }: BalanceResponse) => ({
  zovoZiveAmount: balance?.zovoZiveAmount || NOT_OBTAINED,
  /** True until the balance is loaded, and false if loading it fails. */
  hasNoCoins: balance?.zovoZiveAmount === 0,
  zovoZiveCurrencyValue: balance?.zovoZiveCurrencyValue || NOT_OBTAINED,
  millisecondsToRefresh: Number(millisecondsToRefresh) || 900_000,
});
type Balance = ReturnType<typeof readBalance>;

/**
 * A fee of 0 becomes null, just like a missing one, so readers of these values can't tell the two
 * apart. The unit flag is true if the response leaves it out.
 */
const readFees = ({ convertFeePercentage, deconvertFeePercentage, showZovoziveAsUnit = true }: FeesResponse) => ({
  orbyFee: convertFeePercentage || null,
  zovoZiveFee: deconvertFeePercentage || null,
  showValuesAsUnit: showZovoziveAsUnit,
});
const readPrice = ({ price }: { readonly price?: number }) => ({ price: price || null });

/**
 * These two are module constants and keep their identity between renders; fetchBalance needs
 * useCallback for that, because it depends on the member.
 */
const fetchFees = async () => (await coinClient.get<FeesResponse | undefined>('api/v1/orders/fees')).data;
const fetchPrice = async () => (await coinCatalogClient.get<{ price?: number } | undefined>('prices')).data;

/** Which page refreshes its data periodically; at most one does. */
const refreshes = {
  ZovoZiveHome: { zovoZiveHome: true, zovoZiveConversion: false },
  ZovoZiveConversion: { zovoZiveHome: false, zovoZiveConversion: true },
  NoRefresh: { zovoZiveHome: false, zovoZiveConversion: false },
} as const;

/** The member's coins and their conversion. */
export const [ZovoZiveProvider, useZovoZive] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const { MemberNumber: memberNumber, ContactName: memberName } = useUser().user;
  const { points } = usePointsTransfer();
  const balance = useOrbySelector((state) => state.balance.balance);
  const dispatch = useOrbyDispatch();
  const [loading, setLoading] = useState(false);
  const [refreshRequestOnPage, setRefresh] = useState<(typeof refreshes)[keyof typeof refreshes]>(
    refreshes.ZovoZiveHome,
  );

  const fetchBalance = useCallback(
    async () => (await coinClient.get<BalanceResponse | undefined>(`api/v1/member/${memberNumber}/balance`)).data,
    [memberNumber],
  );
  // The start differs from an empty response: hasNoCoins is true, which keeps the coin direction
  // disabled until there is an answer. Only the interval is taken over from readBalance, 900,000
  // ms or 15 minutes.
  const [coins, loadingBalance, getZovoZiveBalance] = useLatestResponse<BalanceResponse, Balance>(
    fetchBalance,
    readBalance,
    {
      ...readBalance({}),
      zovoZiveAmount: '',
      hasNoCoins: true,
      zovoZiveCurrencyValue: '',
    },
  );
  const [fees, loadingRates, getFees] = useLatestResponse(fetchFees, readFees);
  const [{ price }, loadingPrices, getPrices] = useLatestResponse(fetchPrice, readPrice);

  /** Resolves to the result of `run`, or to its error. */
  const whileLoading = useCallback(async <T>(run: () => Promise<T>) => {
    setLoading(true);
    try {
      return await run();
    } catch (error) {
      // Callers get the error as a value and must inspect the result, since the promise doesn't
      // reject when the request fails.
      return error as Error & { readonly status?: number };
    } finally {
      // Runs after success and failure alike; otherwise a failed request would leave the pages in
      // their loading state.
      setLoading(false);
    }
  }, []);

  const getTermsOfUse = useCallback(
    () =>
      whileLoading(async () => {
        const { status, data } = await coinClient.get<{ version?: number; text?: string } | undefined>(
          'api/v1/agreements/terms/latest',
        );
        return { status, version: data?.version, text: data?.text };
      }),
    [whileLoading],
  );

  /** Resolves to status 201 once the back-end has saved the consent. */
  const agreeTermsOfUse = useCallback(
    (termVersion: number) =>
      whileLoading(async () => {
        // If the address can't be obtained, the error ends the function here and no consent is
        // posted.
        const deviceIpAdress = await ipAddress();
        if (!memberNumber) return undefined;
        await coinClient.post('api/v1/agreements', { deviceIpAdress, memberName, memberNumber, termVersion });
        // The status is set here and not read from the response: this line is reached only if the
        // post didn't throw.
        return { status: CREATED };
      }),
    [whileLoading, memberNumber, memberName],
  );

  /** Resolves to the outcome of the order, or to undefined if none was sent. */
  const convert = useCallback(
    (amount: number, conversionType: ConversionType) =>
      whileLoading(async () => {
        if (!memberNumber) return undefined;
        // Exactly one of the two amounts is filled. 5000 from points gives amountOrbyPoints 5000
        // and zovoZiveAmount null; from coins it is the other way round.
        const isFromPoints = conversionType === CONVERSION_TYPE.ORBY_TO_QUON_COIN;
        const order = {
          conversionType,
          cryptoCurrencyValueMoment: price,
          memberNumber,
          amountOrbyPoints: isFromPoints ? amount : null,
          zovoZiveAmount: isFromPoints ? null : amount,
        };
        const outcome = await submitOnce('conversion', async () => coinClient.submit('api/v1/orders', order), {});
        // The points are reloaded only for an outcome that isDone accepts. Other outcomes are
        // returned unchanged for the caller to handle.
        if (isDone(outcome)) dispatch(loadBalance(memberNumberContext));
        return outcome;
      }),
    [whileLoading, memberNumber, price, dispatch, memberNumberContext],
  );

  // Passes one of the constant objects, so marking the same page twice keeps the same reference
  // and restarts no timers.
  const updateRefreshRequestOnPage = useCallback((page: keyof typeof refreshes) => setRefresh(refreshes[page]), []);

  // With a balance of 5000 and 1200 points in an unfinished transfer, 3800 are left to convert.
  const finalBalance = balance - Number(points);
  // Less than one whole coin counts as none: 0.5 gives false, 1 gives true.
  const hasCoins = Number(coins.zovoZiveAmount) >= 1;
  return {
    ...coins,
    ...fees,
    price,
    /** Balance without the points of an unfinished transfer. */
    finalBalance,
    /** True if the member has too few points and no coins. */
    buyDisabled: finalBalance < LEAST_POINTS && !hasCoins,
    loading,
    loadingBalance,
    loadingRates,
    loadingPrices,
    refreshRequestOnPage,
    getZovoZiveBalance,
    getFees,
    getPrices,
    getTermsOfUse,
    agreeTermsOfUse,
    convert,
    updateRefreshRequestOnPage,
  };
});
