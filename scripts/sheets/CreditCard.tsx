/*
 * Renders two credit card advertisements against a private Redux store built from the credit card
 * feature's own reducers. Two success actions, dispatched while the module loads, stand in for the
 * answers of a server, so the store is filled before the first render.
 */
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { creditCard } from '@/features/creditCard';
import { fetchImagesJourneySuccess, fetchJourneySuccess } from '@/features/creditCard/offer/actions';
import { ZOVNurCard } from '@/features/creditCard/offer/components/ZOVNurCard';
import { NurBannerSection } from '@/features/home/homeModules/sections/NurBannerSection';

import { Section } from './Section';

const store = createStore(combineReducers(creditCard.reducers));
// The picture's path is relative to the host, so it is requested from the server that serves this
// page.
store.dispatch(fetchImagesJourneySuccess({ isActive: true, homepageUrl: '/api/image/cartao/pre-approved-home.svg' }));
// Describes a customer who is approved in advance and hasn't made a first purchase with the card,
// with no variants or brands on offer.
store.dispatch(fetchJourneySuccess({ isPreApproved: true, isFirstPurchase: false, offeredVariants: [], brands: {} }));

/** Advertisements of the store's credit card. No screen shows them yet. */
export const CreditCard = () => (
  <Provider store={store}>
    <Section title="ZOVNurCard">
      <View style={{ padding: 16, backgroundColor: '#F7FAFC' }}>
        <ZOVNurCard />
      </View>
    </Section>
    <Section title="NurBannerSection">
      <NurBannerSection />
    </Section>
  </Provider>
);
