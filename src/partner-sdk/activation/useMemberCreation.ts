import type { EnteredCode } from '../navigation/Area';
import { useParams } from '../providers/ParamsProvider';
import { proofOf } from '../services/memberChanges';
import { resetTo, getCurrentVisit } from '../services/navigation';
import { openCreationError } from './creationFailure';
import { buildMemberBody, type Consents } from './memberBody';
import { useMemberEmbedded } from './MemberEmbeddedProvider';
import { type Creation, sendMemberCreation } from './sendMemberCreation';

type Visit = ReturnType<typeof getCurrentVisit>;

/** A retry might be refused or create a second account, so the first page looks the customer up again. */
const openUnknownOutcome = (visit: Visit) =>
  visit.navigate('ErrorStatus', {
    title: 'Não sabemos se a sua conta foi criada',
    subtitle: 'A resposta não chegou até aqui. Vamos consultar o seu cadastro.',
    buttonText: 'Consultar cadastro',
    redirect: () => resetTo('Greeting'),
  });

/**
 * Returns a function that creates the member and opens the next page. `page` is the one to return to after a failure.
 */
export function useMemberCreation(page: 'Optins' | 'Regulation') {
  const { partner } = useParams();
  const { memberEmbedded } = useMemberEmbedded();

  return async (consents: Consents) => {
    const create = async (code?: string, token?: string, transactionId?: string) =>
      sendMemberCreation({
        ...buildMemberBody(memberEmbedded, consents, partner),
        ...(await proofOf(code, token, transactionId)),
      });

    /** Resolves to false if the code was wrong. */
    async function postCreateMemberFromMFA({ code, token, transactionId }: EnteredCode) {
      const visit = getCurrentVisit();
      const creation = await create(code, token, transactionId);
      if (creation.outcome === 'codeRequired') return false;
      openNextPage(visit, creation);
      return true;
    }

    function openNextPage(visit: Visit, { outcome, Token, TransactionID }: Creation) {
      if (visit.hasEnded()) return;
      // Resets the stack, so that "back" can't create the member again.
      if (outcome === 'created') resetTo('SuccessCreateMember');
      else if (outcome === 'fraud') visit.navigate('ErrorStatus');
      else if (outcome === 'unknown') openUnknownOutcome(visit);
      else if (outcome === 'refused') openCreationError(visit, page);
      else if (outcome === 'codeRequired') {
        visit.navigate('Mfa', {
          fraudInfo: {
            fraudValidationOrigin: 'regulation',
            token: Token,
            transactionID: TransactionID,
            postCreateMemberFromMFA,
          },
        });
      }
    }

    const visit = getCurrentVisit();
    openNextPage(visit, await create());
  };
}

/** Returns a function that continues the creation with the entered code. */
export const useCreationCode = () => (entered: EnteredCode) =>
  entered.params.fraudInfo!.postCreateMemberFromMFA!(entered);
