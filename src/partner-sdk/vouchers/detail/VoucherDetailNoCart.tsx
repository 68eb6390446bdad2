/*
 * Loads a voucher by its number and shows its status and payment in two tabs. The provider holds
 * the loaded voucher, its transaction and its product details, and the page shows a loading
 * indicator until the voucher is there. The list entry that came with the navigation supplies the
 * number to load, and also the support code when the app is embedded. On opening, the stores are
 * cleared first, then the voucher is requested, and a failure leads to the error page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { LoadingSticks } from '../../components/LoadingSticks';
import { MenuRow } from '../../components/MenuRow';
import { NearestStore } from '../../components/NearestStore';
import { useCopy } from '../../components/useCopy';
import { isStandalone } from '../../config/environments';
import { Separator } from '../../design-system/Separator';
import { useLocations } from '../../providers/LocationsProvider';
import { useHelpCentre } from '../../providers/useHelpCentre';
import { navigate, getCurrentVisit } from '../../services/navigation';
import { useMembreVoucher } from '../MemberVoucherProvider';
import { AVAILABLE, type MemberVoucher } from '../records';
import { CancelVoucherEntry } from './CancelVoucherEntry';
import { CodeBlock } from './CodeBlock';
import { DetailFrame } from './DetailFrame';
import { PaymentStatus } from './PaymentStatus';
import { PaymentTab } from './PaymentTab';
import { VoucherItem } from './VoucherItem';
import { VoucherProgress } from './VoucherProgress';

interface Props {
  /** The voucher's entry in the list. */
  readonly item: MemberVoucher;
  readonly done: boolean;
}

const tabs = { status: 'Status', detalhes: 'Detalhes' };
/**
 * Given to the error page as its redirect, so the member can get from there to the list of
 * exchanges.
 */
const openExchanges = () => navigate('MyExchanges');

/** Page of a prize that was exchanged without the bag. */
export function VoucherDetailNoCart({ item, done }: Props) {
  const { VoucherNumber } = item;
  const { voucherDetails, transactionDetails, getVoucherDetails } = useMembreVoucher();
  const { setLocations } = useLocations();
  // Kept as a function because it is asked after the request has ended, when the value from the
  // first render could be out of date.
  const { isFocused } = useNavigation();
  const { analyticsRDEvent } = useAnalytics();
  const [tab, setTab] = useState<keyof typeof tabs>('status');

  const load = useEffectEvent(async () => {
    // The provider may still hold the stores of another prize.
    setLocations([]);
    // Taken before the wait, so that a later error is navigated from the visit that started the
    // request and not from whichever is current when the answer arrives.
    const visit = getCurrentVisit();
    const isLoaded = await getVoucherDetails(VoucherNumber);
    // A failure is ignored once the member has left this page; otherwise the error page would open
    // over another one.
    if (!isLoaded && isFocused()) visit.navigate('ErrorStatus', { redirect: openExchanges });
  });
  // A layout effect, since the first frame would otherwise show the previous voucher.
  useLayoutEffect(() => void load(), []);

  const copying = useCopy();
  const report = useEffectEvent(() => {
    // The status tab adds nothing to the path: voucher 123 is reported as /orby/minhastrocas/123,
    // and its other tab as /orby/minhastrocas/detalhes/123.
    const path = tab === 'status' ? '' : 'detalhes/';
    analyticsRDEvent('screenView', { screenName: `/orby/minhastrocas/${path}${VoucherNumber}` });
  });
  // Runs on opening and after a change of tab. The voucher number is read inside the effect event,
  // so it isn't a dependency.
  useEffect(() => report(), [tab]);

  return (
    <DetailFrame title="Pedido" tabs={tabs} tab={tab} onTab={setTab} isCopied={copying.isCopied}>
      {!voucherDetails && <LoadingSticks />}
      {voucherDetails && tab === 'status' && (
        <Status voucher={voucherDetails} item={item} done={done} copying={copying} />
      )}
      {voucherDetails && tab === 'detalhes' && (
        <PaymentTab
          price={voucherDetails.CurrencyAmount}
          points={transactionDetails.points}
          date={transactionDetails.date}
        >
          <PaymentStatus status={transactionDetails.status} />
        </PaymentTab>
      )}
    </DetailFrame>
  );
}

interface StatusProps extends Props {
  /**
   * The voucher as loaded, in contrast to the list entry in item. Both are needed, as the support
   * code comes from this one in the standalone app and from the list entry otherwise.
   */
  readonly voucher: MemberVoucher;
  readonly copying: ReturnType<typeof useCopy>;
}

/**
 * Content of the status tab, rendered only once the voucher is loaded. The cancellation row
 * appears only while the voucher's status is AVAILABLE.
 */
function Status({ voucher, item, done, copying }: StatusProps) {
  const { skuDetails } = useMembreVoucher();
  const { repositoryId = '', partnerCode = '' } = skuDetails;
  // Only the first parent product counts. Without one, the empty object leaves all three values
  // undefined, and the nearest store isn't offered.
  const { redemptionRules, howToUse, showLocations } = skuDetails.parentProducts?.[0] ?? {};
  const callRightNow = useHelpCentre();
  return (
    <>
      <VoucherItem data={voucher} sku={skuDetails} />
      <Separator big />
      <VoucherProgress voucher={voucher} />
      {showLocations && <NearestStore sku={{ repositoryId, partnerCode, active: true }} />}
      <Separator big />
      {voucher.VoucherPartnerID_c ? (
        <CodeBlock
          label="Código do cupom:"
          code={voucher.VoucherPartnerID_c}
          supportCode={isStandalone ? voucher.SerialNumber : item.Serial_c}
          description={voucher.Description}
          copying={copying}
        />
      ) : null}
      {skuDetails.parentProducts && (
        <MenuRow
          title="Regras de utilização"
          onPress={() => navigate('UsageRules', { useRules: redemptionRules, howToUse })}
        />
      )}
      <MenuRow title="Preciso de ajuda" onPress={() => callRightNow('/orby/minhastrocas/')} />
      {voucher.StatusCode === AVAILABLE && <CancelVoucherEntry voucher={voucher} item={item} done={done} />}
    </>
  );
}
