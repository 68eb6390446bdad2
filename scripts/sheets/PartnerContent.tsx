/*
 * Draws the partner's home content and two more groups of blocks on one page, using host values
 * built once at load from the address and the settings. Visit wraps the blocks in the host context
 * and the providers, and mounts a navigation container whose one screen is empty. Home asks for
 * its product options in an effect and reads them back from the shared contents map, so it draws
 * an empty list first.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import settings from '#settings';
import { BrandCategoryCarousel } from '@/partner-sdk/components/BrandCategoryCarousel';
import { Coursel } from '@/partner-sdk/components/Coursel';
import { InfoAboutOrbyCardList } from '@/partner-sdk/components/InfoAboutOrbyCardList';
import { CommerceContent } from '@/partner-sdk/content/CommerceContent';
import { useProductOptions } from '@/partner-sdk/content/ProductOptionsProvider';
import { OrbyProviders } from '@/partner-sdk/entry/OrbyProviders';
import { HostContext } from '@/partner-sdk/providers/ParamsProvider';
import { navigationRef } from '@/partner-sdk/services/navigation';
import { contentKeys } from '@/partner-sdk/utils/content';
import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

import { Section } from './Section';

const { Navigator, Screen } = createStackNavigator();

/**
 * The token is read from the page's address when the module loads, so a new one takes effect after
 * a reload.
 */
const host = {
  jwtToken: `Bearer ${new URLSearchParams(window.location.search).get('token')}`,
  member: '52998224725',
  partner: settings.BRAND.toUpperCase(),
  environment: settings.ENV_ORBY,
};

/**
 * Home both requests and reads its content under this key, so the two uses must stay the same
 * string.
 */
const page = `${contentKeys[host.partner]}-home`;

/** Rendered outside the navigator, whose screens are never higher than the window. Nothing here may use the focus. */
function Home() {
  const { contents, getProductOptions } = useProductOptions();
  // React takes whatever an effect returns as its cleanup function, so void drops the call's
  // result.
  useEffect(() => void getProductOptions(page), [getProductOptions]);
  return <CommerceContent productOptions={contents[page]?.productOptions ?? []} isLoading={false} contentPage="home" />;
}

/** The home's content from the local back-end, and the blocks that only other pages have. */
export const PartnerContent = () => (
  <Visit>
    <Home />
    <Section title="InfoAboutOrbyCardList">
      <InfoAboutOrbyCardList />
      <InfoAboutOrbyCardList direction="row" type="cap1" />
    </Section>
    <Section title="BrandCategoryCarousel, Coursel">
      <BrandCategoryCarousel
        stylized
        onPressTitleButton={() => {}}
        brandCategoryData={[
          { image: '/api/image/produtos/cafe.svg', description: 'Alimentos e Bebidas' },
          { image: '/api/image/produtos/shampoo.svg', description: 'Beleza e Saúde' },
        ]}
      />
      <Coursel />
    </Section>
  </Visit>
);

/**
 * The children are siblings of the container, not its screens, so their height is not bound to a
 * screen. The container is still mounted so that navigationRef has something to attach to. The
 * independent tree lets it sit inside another container, and documentTitle is off so that the
 * screen's name doesn't replace the page's title.
 */
const Visit = ({ children }: { children: ReactNode }) => (
  <HostContext value={host}>
    <OrbyProviders>
      {children}
      <NavigationIndependentTree>
        <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
          <Navigator>
            <Screen name="Home" component={Nothing} />
          </Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </OrbyProviders>
  </HostContext>
);
const Nothing = () => null;
