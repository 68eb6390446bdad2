/*
 * Shows two rows of offers from a real app store that is created once when the module loads, so
 * mounting the component again reuses its state. The effect first waits for the saved state and
 * the HTTP service, then dispatches the initial load, whose results reach the rows through the
 * Provider.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { core, shell } from '@/app/store/core';
import { createAppStore } from '@/app/store/createAppStore';
import { ZOVToastr } from '@/components/popups/ZOVToastr';
import { HttpService } from '@/core/http/HttpService';
import { account } from '@/features/account';
import { guidedPurchaseFidelity } from '@/features/promotions/discountsTab';
import { fetchInitialData } from '@/features/promotions/discountsTab/actions';
import { guidedPurchase } from '@/features/promotions/personalOffers';

import { OfferRow } from '../../test/OfferRow';

const PAULISTA = 101;
const { appStore, persistor } = createAppStore([core, shell, account, guidedPurchase, guidedPurchaseFidelity]);

/** Offers of the customer who is signed in: the special ones and those of the first category. */
export function PersonalOffers() {
  useEffect(() => {
    void (async () => {
      // Both must finish before the dispatch; if either rejects, nothing is loaded. The inner
      // async function exists because an effect may not return a promise.
      await Promise.all([persistor.restored, HttpService.init()]);
      appStore.dispatch(fetchInitialData(PAULISTA));
    })();
  }, []);
  return (
    <SafeAreaProvider>
      <Provider store={appStore}>
        <View style={{ minHeight: 844 }}>
          <OfferRow categoryId={0} />
          <OfferRow categoryId={11} />
        </View>
        <ZOVToastr />
      </Provider>
    </SafeAreaProvider>
  );
}
