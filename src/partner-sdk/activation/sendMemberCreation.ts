/*
 * Sends the request that creates a member and reduces every response or error to one outcome. A
 * body is examined first for fraud or a required code, whether it came with a success or an HTTP
 * error; only then does the status decide.
 */
import { type FraudResponse, HttpError, isUnclear } from '../services/client';
import { apiClient } from '../services/clients';
import { hasOpenedPage } from './creationFailure';

/**
 * Another success status, such as 202, doesn't confirm the account and becomes 'unknown'.
 */
const created = [200, 201];

type Outcome =
  | 'created'
  | 'codeRequired'
  | 'fraud'
  | 'refused'
  /** No clear response: the account may exist. */
  | 'unknown'
  /** The client has already opened an error page. */
  | 'errorShown';

export interface Creation extends FraudResponse {
  readonly outcome: Outcome;
}

/**
 * Fraud wins over a missing authorization, and both win over `otherwise`: a 201 with Authorized
 * false gives 'codeRequired', while an undefined body gives 'created'.
 */
function toCreationResult(response: FraudResponse | undefined, otherwise: Outcome): Creation {
  if (response?.Fraud) return { ...response, outcome: 'fraud' };
  return { ...response, outcome: response?.Authorized === false ? 'codeRequired' : otherwise };
}

/** Creates the member and returns the outcome. */
export async function sendMemberCreation(body: object): Promise<Creation> {
  try {
    const { status, data } = await apiClient.submit<FraudResponse | undefined>('members', body);
    return toCreationResult(data, created.includes(status) ? 'created' : 'unknown');
  } catch (error) {
    // Only a clear error status may count as a refusal, because a retry after an unclear one could
    // create the member twice.
    if (error instanceof HttpError) return toCreationResult(error.data, isUnclear(error) ? 'unknown' : 'refused');
    return { outcome: hasOpenedPage(error) ? 'errorShown' : 'unknown' };
  }
}
