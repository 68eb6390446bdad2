import type { RootState } from '@/core/state';

interface Document {
  readonly url?: string;
}

type Documents = Readonly<Partial<Record<'terms_of_use' | 'privacy_policy' | 'program_detail', Document>>>;

const none: Documents = {};

/** Where the company keeps the documents that customers agree to. */
export const selectDocuments = ({ appSettings }: RootState) =>
  (appSettings.settings?.regulation as Documents | undefined) ?? none;
