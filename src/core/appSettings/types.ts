/** A feature's entry in the settings file. */
interface FeatureSetting {
  readonly isActive?: boolean;
  readonly isBeta?: boolean;
  readonly [field: string]: unknown;
}

/**
 * The settings file, as the back-end sends it. Each feature adds the fields that it reads, where it reads them:
 * `declare module '@/core/appSettings/types' { interface AppSettings { readonly faq_url?: string } }`
 */
export interface AppSettings {
  readonly isAppUnderMaintenance?: boolean;
  readonly faq_url?: string;
  /** False switches the links to the express cashier off. */
  readonly express_cashier_enabled?: boolean;
  readonly features?: Readonly<Record<string, FeatureSetting | undefined>>;
  readonly ecommerce?: EcommerceSettings;
}

/** What the settings file says of the shop. Extended like the whole. */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the features
export interface EcommerceSettings {}

/** A dated event theme of the theme file. */
export interface ThemeEntry {
  readonly start_date: string;
  readonly end_date: string;
  readonly event: string;
  readonly style: object;
}
