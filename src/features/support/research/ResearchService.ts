import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

export interface AnswerOption {
  readonly code: number;
  readonly description: string;
}
export interface SentQuestion {
  readonly _id: string;
  readonly question: string;
  readonly isMultipleQuestions: boolean;
  readonly isCustom: boolean;
  /** Without options, the question can only be skipped. */
  readonly options?: readonly AnswerOption[];
}
export interface SentResearch {
  /** Only sent for a survey that is no longer open. */
  readonly status?: string | null;
  readonly researchId?: string;
  readonly questions?: { readonly introduction?: string | null; readonly questions?: readonly SentQuestion[] };
}
export interface SentAnswers {
  readonly researchId: string;
  readonly answers: readonly ({ readonly questionId: string } & Partial<AnswerOption>)[];
}

/** Satisfaction surveys. Each invitation has its own id. */
export class ResearchService extends BaseService {
  constructor() {
    super(API.RESEARCH);
  }

  getResearch(id: string) {
    return this.get<SentResearch>(`interviewees/${encodeURIComponent(id)}`);
  }

  saveAnswers(id: string, body: SentAnswers) {
    return this.post<{ readonly status: string }>(`interviewees/${encodeURIComponent(id)}`, body);
  }
}
