import settings from '#settings';
import { fetchText } from '@/platform/network/fetchText';

import { version } from '../config/environments';
import { formatToThousand } from '../utils/formatToThousand';
import { pruneNulls } from '../utils/pruneNulls';

interface BalanceResponse {
  readonly items?: readonly {
    /** Formatted, such as "12.345"; the number 0 for members without a points account. */
    readonly Balance: string | number;
    readonly PointType: string;
    readonly Futurepoints: number;
  }[];
  readonly count: number;
  readonly hasMore: boolean;
  readonly limit: number;
  readonly offset: number;
}

type PointsToExpire = readonly { readonly AccrualedTotal: string | number }[];

/** Short, since the app's own prizes wait for the balance. */
const TIMEOUT_MS = 15_000;
const NOT_FOUND = 404;

const noAccount: BalanceResponse = {
  items: [{ Balance: 0, PointType: 'orby', Futurepoints: 0 }],
  count: 1,
  hasMore: false,
  limit: 25,
  offset: 0,
};

/** Formats the points of the first entry, the only one that is shown. */
const withPoints = <T extends object>([first, ...others]: readonly T[], field: keyof T) =>
  first ? [{ ...first, [field]: formatToThousand(first[field] as string | number) }, ...others] : [];

/** Reads a member's points for the host app, also while the programme is closed. */
export class BalanceService {
  /** Sent unchanged as the Authorization header, so it must include "Bearer". */
  readonly jwtToken: string;

  constructor(jwtToken: string) {
    this.jwtToken = jwtToken;
  }

  /** @param partner code of the host app: "RU" or "KE" */
  async getBalance(cpf: string, environment: string, partner: string): Promise<BalanceResponse> {
    const { status, read } = await this.request('pointBalances', cpf, environment, partner);
    if (status === NOT_FOUND) return noAccount;
    const response = read<BalanceResponse>();
    return response.items ? { ...response, items: withPoints(response.items, 'Balance') } : response;
  }

  async getPointsToExpire(cpf: string, environment: string, partner: string): Promise<PointsToExpire> {
    const { read } = await this.request('getPointsToExpire', cpf, environment, partner);
    return withPoints(read<PointsToExpire>(), 'AccrualedTotal');
  }

  /** Only checks that `environment` is given: each build has the back-end of a single environment. */
  private async request(what: string, cpf: string, environment: string, partner: string) {
    if (!this.jwtToken.trim()) throw new Error('Token jwt inválido');
    if (!cpf.trim()) throw new Error('CPF inválido');
    if (!environment.trim()) throw new Error('Ambiente inválido');
    if (!partner.trim()) throw new Error('Parceiro inválido');

    const url = `${settings.URL_ORBY}/app/v3/orby/members/${encodeURIComponent(cpf)}/${what}/`;
    const headers = {
      Authorization: this.jwtToken,
      'Ocp-Apim-Subscription-Key': settings.ORBY_SUBSCRIPTION_KEY,
      OriginApp: partner,
      appVersion: version,
      MemberNumber: cpf,
    };
    const { ok, status, text } = await fetchText(url, { headers }, TIMEOUT_MS);
    const read = <T>() => {
      if (!ok) throw new Error(`Request failed with status code ${status}`);
      return pruneNulls(JSON.parse(text) as T);
    };
    return { status, read };
  }
}
