import type { RootState } from '@/core/state';

export type RegulationName = 'terms_of_use' | 'program_detail' | 'privacy_policy' | 'scan_go' | 'virtual_menu';

type Regulation = Readonly<Partial<Record<RegulationName, { readonly url?: string }>>>;

declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly regulation?: Regulation;
  }
}

/** Selects the address of a document; empty when the settings have none. */
export const selectRegulationUrl = ({ appSettings }: RootState, name: RegulationName) =>
  appSettings.settings?.regulation?.[name]?.url ?? '';
