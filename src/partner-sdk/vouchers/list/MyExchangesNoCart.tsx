/*
 * Splits one voucher list from the provider into two tabs. The tab hook runs the loader, a filter
 * picks the rows of the open tab, and the frame gets those rows beside the state of the unsplit
 * list. Retry and next page therefore act on both tabs at once.
 */
import { navigate } from '../../services/navigation';
import { useMembreVoucher } from '../MemberVoucherProvider';
import { AVAILABLE } from '../records';
import { ExchangesFrame } from './ExchangesFrame';
import { useExchangesTab } from './useExchangesTab';
import { VoucherCardNotCart } from './VoucherCardNotCart';

/** Prizes that were exchanged without the bag. Both tabs show parts of one list: usable vouchers count as recent. */
export function MyExchangesNoCart() {
  const { memberVoucherData, getVouchers, getMoreVouchers } = useMembreVoucher();
  const load = () => void getVouchers();
  const [tab, setTab] = useExchangesTab(load, false);
  const done = tab === 'concluidas';
  // Stays undefined until the first page is there. A voucher without a status code differs from
  // `AVAILABLE`, so it lands under 'concluidas'.
  const shown = memberVoucherData.items?.filter(({ StatusCode }) => (StatusCode !== AVAILABLE) === done);
  return (
    <ExchangesFrame
      tab={tab}
      onTab={setTab}
      list={memberVoucherData}
      rows={shown?.map((item) => (
        <VoucherCardNotCart
          key={item.VoucherNumber}
          description={item.Description ?? ''}
          statusCode={item.StatusCode}
          statusDescription={item.VoucherCustomStatus}
          imgUrl={item.VoucherImage_c}
          creationDate={item.CreationDate}
          onPress={() => {
            // Settles the two spellings, so the detail route can read `ProductNumber`.
            const ProductNumber = item.ProductNumber ?? item.productNumber;
            navigate('VoucherDetail', { item: { ...item, ProductNumber }, done });
          }}
        />
      ))}
      onRetry={load}
      onMore={() => void getMoreVouchers()}
    />
  );
}
