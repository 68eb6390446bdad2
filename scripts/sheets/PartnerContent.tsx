import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import type { ReactNode } from 'react';

import settings from '#settings';
import { BrandCategoryCarousel } from '@/partner-sdk/components/BrandCategoryCarousel';
import { Coursel } from '@/partner-sdk/components/Coursel';
import { InfoAboutOrbyCardList } from '@/partner-sdk/components/InfoAboutOrbyCardList';
import { CommerceContent } from '@/partner-sdk/content/CommerceContent';
import { useContentPage } from '@/partner-sdk/content/ProductOptionsProvider';
import { OrbyProviders } from '@/partner-sdk/entry/OrbyProviders';
import { HostContext } from '@/partner-sdk/entry/ParamsProvider';
import { navigationRef } from '@/partner-sdk/services/navigation';
import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

import { Section } from './Section';

const { Navigator, Screen } = createStackNavigator();

const host = {
  jwtToken: `Bearer ${new URLSearchParams(window.location.search).get('token')}`,
  member: '52998224725',
  partner: settings.BRAND.toUpperCase(),
  environment: settings.ENV_ORBY,
};

function Home() {
  const { productOptions, loading } = useContentPage('home');
  return <CommerceContent productOptions={productOptions} isLoading={loading} contentPage="home" />;
}

/** The home's page of content as the local back-end has it, and what other pages show of their own. */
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
