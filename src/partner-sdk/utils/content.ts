/** Names of the content pages. */
export const contentPage = {
  HOME: 'home',
  PDP: 'pdp',
  EXPLORE: 'explore',
  NOT_FOUND_EXPLORE: 'not-found-explore',
  CATALOG: 'catalog',
  PROMOTIONAL_CATEGORY: 'nova-vitrine-promocional',
} as const;

/** Prefixes of the content pages by partner code, as in "ruvena-home". */
export const contentKeys: Readonly<Partial<Record<string, string>>> = {
  KE: 'kelmar',
  FV: 'farmavia',
  SL: 'saludra',
  SD: 'saludra',
  RU: 'ruvena',
  OB: 'app',
};
