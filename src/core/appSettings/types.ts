/** A feature's entry in the settings file. */
export interface FeatureSetting {
  readonly isActive?: boolean;
  readonly isBeta?: boolean;
  readonly [field: string]: unknown;
}

/** The settings file. Each feature reads its own fields of it. */
export interface AppSettings {
  readonly isAppUnderMaintenance?: boolean;
  readonly faq_url?: string;
  /** False switches the links to the express cashier off. */
  readonly express_cashier_enabled?: boolean;
  readonly features?: Readonly<Record<string, FeatureSetting | undefined>>;
  readonly [field: string]: unknown;
}

/** A dated event theme of the theme file. */
export interface ThemeEntry {
  readonly start_date: string;
  readonly end_date: string;
  readonly event: string;
  readonly style: object;
}
