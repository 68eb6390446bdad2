import { ToastrService } from '@/core/app/ToastrService';
import { ZOVMyCardsAPIErrorsEnum } from '@/core/enums/ZOVMyCardsAPIErrorsEnum';
import { isRefused, refusalOf } from '@/core/http/refusal';
import { requireList } from '@/core/http/requireValue';
import { digitsOf } from '@/utils/digitsOf';

import { type CardToSave, LegacyMyCardsService, type SafeToken } from './LegacyMyCardsService';
import { NALMyCardsService } from './NALMyCardsService';

const listService = new NALMyCardsService();
const service = new LegacyMyCardsService();

const saveErrors = {
  [ZOVMyCardsAPIErrorsEnum.SAVE_ERROR]: 'menu:my-cards:toastr:save-error',
  [ZOVMyCardsAPIErrorsEnum.NOT_ALLOWED_TO_SAVE]: 'menu:my-cards:toastr:save-not-allowed-error',
};
const deleteErrors = { [ZOVMyCardsAPIErrorsEnum.DELETE_ERROR]: 'menu:my-cards:toastr:delete-error' };

function showCardError(error: unknown, texts: Readonly<Record<string, string | undefined>>) {
  const { code, error: reason } = refusalOf(error);
  const known = code === 400 && reason && Object.hasOwn(texts, reason) && texts[reason];
  ToastrService.show(known || 'menu:my-cards:toastr:general-error');
}

export const showSaveError = (error: unknown) => showCardError(error, saveErrors);
export const showDeleteError = (error: unknown) => showCardError(error, deleteErrors);

export const fetchTokens = async () => requireList((await listService.getMyCards()).content?.tokens, 'tokens');

/** The safe returns only the last digits of a number, and may format dates differently. */
async function isInSafe({ cardNumber, expirationDate }: CardToSave) {
  const monthOf = (date: string) => digitsOf(date).replace(/^(..).*(..)$/, '$1$2');
  return (await fetchTokens()).some(
    ({ maskedCardNumber, validTo }) =>
      maskedCardNumber.slice(-4) === cardNumber.slice(-4) && monthOf(validTo) === monthOf(expirationDate),
  );
}

/** Creates a function that saves each card once, even if a response is lost and the customer presses again. */
function createCardSaver() {
  /** The last request may have reached the safe. */
  let isOutcomeUnknown = false;
  return async function saveCardOnce(card: CardToSave) {
    if (!isOutcomeUnknown || !(await isInSafe(card))) {
      try {
        await service.saveCard(card);
      } catch (error) {
        isOutcomeUnknown = !isRefused(error);
        if (!isOutcomeUnknown || !(await isInSafe(card).catch(() => false))) throw error;
      }
    }
    isOutcomeUnknown = false;
  };
}
export const saveCardOnce = createCardSaver();

/** Deletes a card. After an error it still counts as deleted if the safe no longer has it. */
export async function removeCard(tokenId: string) {
  try {
    await service.deleteCard(tokenId);
  } catch (error) {
    const isGone = (tokens: readonly SafeToken[]) => tokens.every((token) => token.tokenId !== tokenId);
    if (!(await fetchTokens().then(isGone, () => false))) throw error;
  }
}
