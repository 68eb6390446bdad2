/*
 * Sends the cancellation and decides where each outcome leads. useOperation receives `send` along
 * with the destinations and texts for success, failure and an unknown outcome. When a code is
 * required, the same `send` runs again with the entered code, so both attempts share one request
 * body apart from the proof.
 */
import type { EnteredCode } from '../../navigation/Area';
import { useMain } from '../../providers/MainProvider';
import { useUser } from '../../providers/UserProvider';
import { apiClient } from '../../services/clients';
import { navigate, reset } from '../../services/navigation';
import { loadBalance } from '../../store/balance';
import { useOrbyDispatch } from '../../store/hooks';
import { submitOnce } from '../outcome';
import { exchangesLink } from '../outcomeTexts';
import { buildProof } from '../spend';
import { useOperation } from '../useOperation';
import { useSingleRun } from '../useSingleRun';
import type { CancelledItem } from './cancelledItem';
import { codeOf } from './reasons';

/** Returns a function that cancels an exchanged item and opens the result. */
export function useCancelItem(item: CancelledItem, reason: string) {
  const dispatch = useOrbyDispatch();
  const { memberNumberContext } = useMain();
  // The number from the main context steps in only when the user has none, that is, when it is
  // undefined; a null would not be replaced.
  const { MemberNumber = memberNumberContext } = useUser().user;
  const { isLoading, runOnce } = useSingleRun();

  // The first attempt passes nothing, so code, token and transactionId are undefined. The key
  // given to submitOnce combines voucher and product number, which tells apart two products of one
  // voucher.
  const send = ({ code, token, transactionId }: Partial<EnteredCode> = {}) =>
    runOnce(() =>
      submitOnce(
        `cancellation ${item.voucherNumber} ${item.productNumber}`,
        async () =>
          apiClient.submit('voucher/cancellation', {
            MemberNumber,
            VoucherNumber: item.voucherNumber,
            ProductNumber: item.productNumber,
            TransactionPartnerID_c: item.transactionPartnerId,
            CancellationReason_c: codeOf(reason),
            CancReasonOtherTxt_c: reason,
            ...(await buildProof([code, token, transactionId, 'sms'])),
          }),
        { MFA_Token: token, MFA_TransactionID: transactionId },
      ),
    );

  const page = `cancelar-item-${item.trackingId}/ops-algo-deu-errado`;
  const cancel = useOperation({
    origin: 'cancelItem',
    send,
    // The balance is reloaded because the refund changes it. Resetting the routes, rather than
    // navigating, leaves no cancellation form behind the success page to return to.
    onDone: () => {
      dispatch(loadBalance(MemberNumber));
      reset({ routes: [{ name: 'SuccessCancelItem', params: item.reported }] });
    },
    // The page cannot work without its params, so the original ones are passed along.
    goBack: () => navigate('CancelItem', item.params),
    failure: {
      title: 'Ops! Algo deu errado',
      message: 'O item não foi cancelado porque tivemos um problema para processar o cancelamento.',
      tag: false,
      contentEventCategory: 'cancelar-item:ops-algo-deu-errado',
      origin: page,
      tagScreenView: page,
    },
    unknown: {
      ...exchangesLink,
      title: 'Não sabemos se o item foi cancelado',
      subtitle: 'A resposta não chegou até aqui. Confira em suas trocas antes de tentar de novo.',
    },
  });
  return { cancel, isLoading };
}
