import { analyticsSaga } from '@/analytics/analyticsSaga';
import { appSaga } from '@/app/start/appSaga';
import { AppReducer } from '@/core/app/AppReducer';
import { LoadingReducer } from '@/core/app/LoadingReducer';
import { NavigatedScreensReducer } from '@/core/app/NavigatedScreensReducer';
import { StoreThemeReducer } from '@/core/app/StoreThemeReducer';
import { AppSettingsReducer } from '@/core/appSettings/AppSettingsReducer';
import { fetchAppSettingsSaga } from '@/core/appSettings/fetchAppSettingsSaga';
import { flagSecureSaga } from '@/core/flagSecure/flagSecureSaga';
import { FormReducer } from '@/core/form/FormReducer';
import { type Hub, runAll } from '@/core/hub';
import { StompReducer } from '@/core/live/StompReducer';
import { stompSaga } from '@/core/live/stompSaga';
import { loadUserLocationSaga } from '@/core/location/loadUserLocationSaga';
import { LocationReducer } from '@/core/location/LocationReducer';
import { FeatureToggleReducer } from '@/core/toggles/FeatureToggleReducer';
import { featureToggleSaga } from '@/core/toggles/featureToggleSaga';
import { BetaFeaturesReducer, betaFeaturesSaga } from '@/features/account/customer/betaFeatures';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';

/** The app shell's own slices and the ones that every area reads. */
export const core: Hub = {
  reducers: {
    appSettings: AppSettingsReducer,
    loading: LoadingReducer,
    location: LocationReducer,
    betaFeatures: BetaFeaturesReducer,
    navigatedScreens: NavigatedScreensReducer,
    app: AppReducer,
    featureToggle: FeatureToggleReducer,
    stomp: StompReducer,
    form: FormReducer,
    storeTheme: StoreThemeReducer,
  },
  persisted: ['appSettings', 'navigatedScreens'],
  runSagas: runAll(() => [fetchAppSettingsSaga, appSaga]),
  decidesStart: true,
};

/** The app shell's sagas that the first screen doesn't need. */
export const shell: Hub = {
  reducers: {},
  runSagas: runAll(() => [
    loadUserLocationSaga,
    betaFeaturesSaga,
    featureToggleSaga,
    stompSaga,
    flagSecureSaga,
    () => analyticsSaga(selectBasketGroup),
  ]),
};
