/** Online store where purchases earn points. */
export interface AffiliatePartner {
  readonly name: string;
  /** Points per real; the catalogue sends a number or a text such as "2,5". */
  readonly currency?: number | string;
  readonly logoUrl?: string;
  readonly predominantColor?: string;
  readonly url?: string;
  readonly commissionGroup: string;
}

interface PartnerRecord {
  readonly text?: string;
  readonly orby?: number | string;
  readonly imageUrl?: string;
  readonly colorBrand?: string;
  readonly linkUrl?: string;
  readonly commissionGroup?: number | string;
}

export interface AffiliateCatalogue {
  readonly orbyParceiro?: { readonly partner?: readonly (PartnerRecord | null)[] };
}

export function affiliatesOf(catalogue: AffiliateCatalogue | undefined): readonly AffiliatePartner[] {
  const records = catalogue?.orbyParceiro?.partner;
  if (!Array.isArray(records)) return [];
  return records.flatMap((entry: PartnerRecord | null) =>
    entry?.text
      ? {
          name: entry.text,
          currency: entry.orby || undefined,
          logoUrl: entry.imageUrl,
          predominantColor: entry.colorBrand,
          url: entry.linkUrl,
          commissionGroup: String(entry.commissionGroup ?? ''),
        }
      : [],
  ) as readonly AffiliatePartner[];
}

/** Adds the "#" that some hex colours from the back-end lack. */
export const brandColor = (color = '') =>
  !color || color.includes('#') || !Number.isNaN(Number(color)) ? color : `#${color}`;

/** Whether an address from the back-end is safe to open outside the programme. Other schemes could open any app. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\//i.test(address.trim());
