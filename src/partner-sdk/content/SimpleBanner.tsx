/*
 * Draws one banner picture whose press follows the banner's mobile link. The picture's address is
 * the products URL joined directly to the `src` from the configuration.
 */
import { useAnalytics } from '../analytics/AnalyticsProvider';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { useAuth } from '../providers/AuthProvider';
import { BannerPicture } from './BannerPicture';
import type { Configuration } from './ContentBlock';
import { Redirect } from './Redirect';

interface SimpleBannerProps {
  readonly banner: Configuration<'_OrbySimpleBanner'>;
  readonly contentPage?: string;
}

export function SimpleBanner({ banner, contentPage = '' }: SimpleBannerProps) {
  const { productsUrl } = useApiConfig().config;
  const { isLogged } = useAuth();
  const { trackLogEvent } = useAnalytics();
  const { 'slideMediaAlt-mobile': alt = '', 'slideMedia-mobile': picture } = banner;
  const press = () => {
    // Sent before the redirect and for the home page alone; on other pages, or without
    // `contentPage`, the press just follows the link.
    if (contentPage === 'home') trackLogEvent('home', 'clique:carrosel-banners', alt);
    Redirect.to(banner['slideMediaLink-mobile'], { title: banner['slideTitle-mobile'], isLogged });
  };
  return <BannerPicture address={`${productsUrl}${picture?.src}`} label={alt} onPress={press} />;
}
