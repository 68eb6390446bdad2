/** A feature's entry in the settings file. `isBeta` restricts it to testers. */
interface FeatureSetting {
  readonly isActive?: boolean;
  readonly isBeta?: boolean;
  readonly [field: string]: unknown;
}

/**
 * The settings file of the back-end. Features add the fields that they read: `declare module '@/core/appSettings/types'
 * { interface AppSettings { readonly faq_url?: string } }`
 */
export interface AppSettings {
  readonly isAppUnderMaintenance?: boolean;
  readonly faq_url?: string;
  /** False disables the deep links to the express cashier. */
  readonly express_cashier_enabled?: boolean;
  readonly features?: Readonly<Record<string, FeatureSetting | undefined>>;
  readonly ecommerce?: EcommerceSettings;
}

/** The shop's section of the settings file. Features add their fields, as for `AppSettings`. */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the features
export interface EcommerceSettings {}

/** A theme for a special event, with the dates between which it applies. */
export interface ThemeEntry {
  readonly start_date: string;
  readonly end_date: string;
  readonly event: string;
  readonly style: object;
}
