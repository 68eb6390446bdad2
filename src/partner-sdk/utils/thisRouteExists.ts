const startRoutes = new Set([
  'Extract',
  'Explore',
  'JoinOrby',
  'P2PPresentation',
  'MyExchanges',
  'Home',
  'MyAccount',
  'Catalog',
]);

/** Whether the host may open the programme on this route. */
export const thisRouteExists = (name: string) => startRoutes.has(name);
