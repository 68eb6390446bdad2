import type { RootState } from '@/core/state';

/** Texts in HTML. */
interface HowItWorks {
  readonly preparation_time?: string;
  readonly drivethru?: string;
}
declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly departments?: { readonly orders?: { readonly home?: HowItWorks } | null };
  }
}

const nothing: HowItWorks = {};

/** Texts from the settings about preparation time and pickup. */
export const selectHowItWorks = ({ appSettings }: RootState) =>
  appSettings.settings?.departments?.orders?.home ?? nothing;
