/*
 * Turns refusals of the back-end into texts for the customer. Problems may come as a string, an
 * object or a list of either, and values of other types are dropped rather than shown.
 */
import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import { getText } from '@/core/getText';
import { refusalOf, statusOf } from '@/core/http/refusal';
import { isObject } from '@/utils/isObject';

import { ERRORS, errorText } from '../errors';

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Returns the back-end's message for the first problem of a field. */
export function firstMessage(problems: unknown) {
  const first: unknown = Array.isArray(problems) ? problems[0] : problems;
  return textOf(isObject(first) ? first.message : first);
}

function problemText(field: string, problem: unknown) {
  if (!isObject(problem)) return textOf(problem);
  // For this code the field's name selects the text: a problem of `email` looks up
  // `errorText('email')`. The back-end's own message is used if no text is found.
  const reason = problem.code === ERRORS.INVALID_VALIDATOR ? field : textOf(problem.code);
  return (reason && errorText(reason)) || textOf(problem.message);
}

const textsOf = (problems: unknown): (string | undefined)[] =>
  isObject(problems)
    ? Object.entries(problems).flatMap(([field, found]) => [found].flat().map((problem) => problemText(field, problem)))
    : [textOf(problems)];

/** Returns the messages for a failed save; never empty. */
export function saveErrors(error: unknown): string[] {
  const status = statusOf(error);
  // No status means that no answer came, so there are no field problems to read.
  if (!status || status === ZOVApiErrorsEnum.INTERNAL_SERVER_ERROR) return [getText('error:connection')];
  const { errors = {}, message = '' } = refusalOf(error);
  const texts = Object.values(errors).flatMap(textsOf);
  // Two fields with the same text yield one message.
  const known = [...new Set(texts.filter((text) => text !== undefined))];
  return known.length > 0 ? known : [errorText(message) ?? getText('sign-up:error-saving-user')];
}
