import settings from '#settings';

import { formatToThousand } from '../utils/formatToThousand';

interface BalanceAnswer {
  readonly items?: readonly {
    /** Written out: "12.345"; the number 0 for who has no account. */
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

/** The app's own prizes wait for the balance: better none than a long wait. */
const TIMEOUT_MS = 15_000;
const NOT_FOUND = 404;

const noAccount: BalanceAnswer = {
  items: [{ Balance: 0, PointType: 'orby', Futurepoints: 0 }],
  count: 1,
  hasMore: false,
  limit: 25,
  offset: 0,
};

/** Writes out the points of the first entry, the one that is shown. */
const withPoints = <T extends object>([first, ...others]: readonly T[], field: keyof T) =>
  first ? [{ ...first, [field]: formatToThousand(first[field] as string | number) }, ...others] : [];

/** Reads a member's points for the app around the programme, which need not be open. */
export class BalanceService {
  /** Sent as it is: with its type. */
  readonly jwtToken: string;

  constructor(jwtToken: string) {
    this.jwtToken = jwtToken;
  }

  /** @param partner the code of the app that asks: "RU" or "KE" */
  async getBalance(cpf: string, environment: string, partner: string): Promise<BalanceAnswer> {
    const { status, read } = await this.ask('pointBalances', cpf, environment, partner);
    if (status === NOT_FOUND) return noAccount;
    const answer = read<BalanceAnswer>();
    return answer.items ? { ...answer, items: withPoints(answer.items, 'Balance') } : answer;
  }

  async getPointsToExpire(cpf: string, environment: string, partner: string): Promise<PointsToExpire> {
    const { read } = await this.ask('getPointsToExpire', cpf, environment, partner);
    return withPoints(read<PointsToExpire>(), 'AccrualedTotal');
  }

  /** A build knows the back-end of one environment, so that its name only has to be there. */
  private async ask(what: string, cpf: string, environment: string, partner: string) {
    if (!this.jwtToken.trim()) throw new Error('Token jwt inválido');
    if (!cpf.trim()) throw new Error('CPF inválido');
    if (!environment.trim()) throw new Error('Ambiente inválido');
    if (!partner.trim()) throw new Error('Parceiro inválido');

    const end = new AbortController();
    const timer = setTimeout(() => end.abort(), TIMEOUT_MS);
    try {
      const answer = await fetch(`${settings.URL_ORBY}/app/v3/orby/members/${encodeURIComponent(cpf)}/${what}/`, {
        headers: {
          Authorization: this.jwtToken,
          'Ocp-Apim-Subscription-Key': settings.ORBY_SUBSCRIPTION_KEY,
          OriginApp: partner,
        },
        signal: end.signal,
      });
      const { ok, status } = answer;
      const text = await answer.text();
      const read = <T>() => {
        if (!ok) throw new Error(`Request failed with status code ${status}`);
        return JSON.parse(text) as T;
      };
      return { status, read };
    } finally {
      clearTimeout(timer);
    }
  }
}
