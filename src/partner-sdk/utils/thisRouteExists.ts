const startRoutes = [
  'Extract',
  'Explore',
  'JoinOrby',
  'P2PPresentation',
  'MyExchanges',
  'Home',
  'MyAccount',
  'Catalog',
] as const;

/** Whether the host may open the programme on this route. */
export const thisRouteExists = (name: string): name is (typeof startRoutes)[number] =>
  startRoutes.some((route) => route === name);
