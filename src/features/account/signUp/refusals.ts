import { ZOVApiErrorsEnum } from '@/core/enums/ZOVApiErrorsEnum';
import { getText } from '@/core/getText';
import type { HttpError } from '@/core/http/HttpClient';
import { isObject } from '@/utils/isObject';

import { ERRORS, errorText } from '../errors';

/** The back-end's answer to a rejected registration. */
export interface Refusal {
  /** By field; each holds a text, or the fields of one record with what is wrong with them. */
  readonly errors?: Readonly<Record<string, unknown>>;
  readonly error?: string;
  readonly message?: string;
  readonly messageToCustomer?: string;
}

const answerTo = (error: unknown) => (error as HttpError<Refusal | undefined> | undefined)?.response;

export const refusalIn = (error: unknown): Refusal => answerTo(error)?.data ?? {};

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The back-end's own words for the first thing that is wrong with a field. */
export function firstMessage(problems: unknown) {
  const first: unknown = Array.isArray(problems) ? problems[0] : problems;
  return textOf(isObject(first) ? first.message : first);
}

function problemText(field: string, problem: unknown) {
  if (!isObject(problem)) return textOf(problem);
  const reason = problem.code === ERRORS.INVALID_VALIDATOR ? field : textOf(problem.code);
  return (reason && errorText(reason)) || textOf(problem.message);
}

const textsOf = (problems: unknown): (string | undefined)[] =>
  isObject(problems)
    ? Object.entries(problems).flatMap(([field, found]) => [found].flat().map((problem) => problemText(field, problem)))
    : [textOf(problems)];

/** The message for a failed save; never empty. */
export function saveErrors(error: unknown): string[] {
  const answer = answerTo(error);
  if (!answer || answer.status === ZOVApiErrorsEnum.INTERNAL_SERVER_ERROR) return [getText('error:connection')];
  const { errors = {}, message = '' } = answer.data ?? {};
  const texts = Object.values(errors).flatMap(textsOf);
  const known = [...new Set(texts.filter((text) => text !== undefined))];
  return known.length > 0 ? known : [errorText(message) ?? getText('sign-up:error-saving-user')];
}
