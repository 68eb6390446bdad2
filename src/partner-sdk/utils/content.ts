/** The names of the pages of content. */
export const contentPage = {
  HOME: 'home',
  PDP: 'pdp',
  EXPLORE: 'explore',
  NOT_FOUND_EXPLORE: 'not-found-explore',
  CATALOG: 'catalog',
  PROMOTIONAL_CATEGORY: 'nova-vitrine-promocional',
} as const;

/** By a partner's code: its pages are called "ruvena-home". */
export const contentKeys: Readonly<Partial<Record<string, string>>> = {
  KE: 'kelmar',
  FV: 'farmavia',
  SL: 'saludra',
  SD: 'saludra',
  RU: 'ruvena',
  OB: 'app',
};
