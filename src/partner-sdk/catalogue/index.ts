/*
 * Builds the catalogue's entry in the app's navigation: a map from route names to pages, together
 * with the providers that hold the catalogue's shared state. Each page sits behind a dynamic
 * import, so its module is requested on demand, while the providers are imported statically and
 * load along with this module.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { CatalogProvider } from './CatalogProvider';
import { FilterProvider } from './FilterProvider';
import { ProductCategoriesProvider } from './ProductCategoriesProvider';
import { SortProvider } from './SortProvider';
import { SugestionProvider } from './SugestionProvider';

/**
 * The pages are named exports, so each loader picks its component out of the module; two routes
 * take theirs from `ShowcasePages`.
 */
export const catalogue: Area = {
  routes: {
    AllPartners: lazyPage(async () => (await import('./AllPartnersPage')).AllPartnersPage),
    CampaignCategory: lazyPage(async () => (await import('./CampaignCategoryPage')).CampaignCategoryPage),
    Catalog: lazyPage(async () => (await import('./CatalogPage')).CatalogPage),
    Categories: lazyPage(async () => (await import('./CategoriesPage')).CategoriesPage),
    Explore: lazyPage(async () => (await import('./ExplorePage')).ExplorePage),
    Filter: lazyPage(async () => (await import('./FilterPage')).FilterPage),
    ManualProductRecommendation: lazyPage(
      async () => (await import('./ShowcasePages')).ManualProductRecommendationPage,
    ),
    PromotionalCategory: lazyPage(async () => (await import('./ShowcasePages')).PromotionalCategoryPage),
    Search: lazyPage(async () => (await import('./SearchPage')).SearchPage),
  },
  providers: { CatalogProvider, FilterProvider, ProductCategoriesProvider, SortProvider, SugestionProvider },
};
