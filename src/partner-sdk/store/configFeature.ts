/*
 * Holds the switches that turn features of the programme on or off. The saga requests them, and
 * the reducer turns the list of keys and values into flags, with defaults for missing keys. Flags
 * saved on the device are merged in by the restore action. A successful load replaces the whole
 * set, while a failure keeps it and only marks the error.
 */
import { call, put } from 'typed-redux-saga';

import { isStandalone } from '../config/environments';
import { apiClient } from '../services/clients';
import { watchLatest } from './watchLatest';

export const ConfigFeatureTypes = {
  LOAD_CONFIG_FEATURE: '@configFeature/LOAD_CONFIG_FEATURE',
  LOAD_CONFIG_FEATURE_SUCCESS: '@configFeature/LOAD_CONFIG_FEATURE_SUCCESS',
  LOAD_CONFIG_FEATURE_FAILURE: '@configFeature/LOAD_CONFIG_FEATURE_FAILURE',
} as const;

interface FeaturesResponse {
  readonly config?: readonly { readonly key: string; readonly value: unknown }[];
}

/** Features that the back-end switches on. */
export interface Features {
  /** Exchange of several prizes at once, through the bag. */
  readonly multItens: boolean;
  /** Invitations for friends. */
  readonly mgm: boolean;
  /** Partners' online stores. */
  readonly affiliates: boolean;
  /** The coin programme. */
  readonly cripto: boolean;
  /** Scanning of receipts. */
  readonly taxReceipt?: boolean | undefined;
}

export const loadConfigFeature = (memberNumber: string) =>
  ({ type: ConfigFeatureTypes.LOAD_CONFIG_FEATURE, payload: { memberNumber } }) as const;
export const loadConfigFeatureSuccess = (data: FeaturesResponse) =>
  ({ type: ConfigFeatureTypes.LOAD_CONFIG_FEATURE_SUCCESS, payload: { data } }) as const;
export const loadConfigFeatureFailure = () => ({ type: ConfigFeatureTypes.LOAD_CONFIG_FEATURE_FAILURE }) as const;
/** Restores the features that were saved on the device. */
export const featuresRestored = (features: Partial<Features>) =>
  ({ type: '@configFeature/RESTORED', payload: features }) as const;

type ConfigFeatureAction = ReturnType<
  typeof loadConfigFeature | typeof loadConfigFeatureSuccess | typeof loadConfigFeatureFailure | typeof featuresRestored
>;

/**
 * Apply until flags are restored or loaded, and later for keys that the answer lacks; taxReceipt
 * is then undefined instead.
 */
const initialFeatures: Features = { multItens: true, mgm: false, affiliates: false, cripto: false, taxReceipt: false };
const initialState = { configFeature: initialFeatures, error: false };

/**
 * The first entry with the key decides: true, "true", 1 and "1" switch the feature on, any other
 * value switches it off. The default counts only if there is no entry, so multItens with the value
 * null is false although its default is true.
 */
function readFeatures({ config }: FeaturesResponse): Features {
  const read = <T>(key: string, otherwise: T) => {
    const found = config?.find((entry) => entry.key === key);
    return found ? ['true', '1'].includes(String(found.value)) : otherwise;
  };
  // Embedded, the programme has feature switches of its own.
  const readOwnSwitch = (key: 'multItens' | 'mgm' | 'affiliates') =>
    read(isStandalone ? key : `${key}-embedded`, initialFeatures[key]);
  // Embedded, multItens comes from "multItens-embedded", and a plain "multItens" entry has no
  // effect. The last two features have the same key in both cases.
  return {
    multItens: readOwnSwitch('multItens'),
    mgm: readOwnSwitch('mgm'),
    affiliates: readOwnSwitch('affiliates'),
    cripto: read('cripto', initialFeatures.cripto),
    taxReceipt: read('tax-receipt', undefined),
  };
}

export function configFeatureReducer(state = initialState, action: ConfigFeatureAction): typeof initialState {
  switch (action.type) {
    case '@configFeature/RESTORED':
      // The saved flags may be incomplete; those they lack keep their current value.
      return { ...state, configFeature: { ...state.configFeature, ...action.payload } };
    case ConfigFeatureTypes.LOAD_CONFIG_FEATURE_SUCCESS:
      // The new object is what persistFeatures notices: it compares by identity, so a load is
      // saved even with equal flags. A failure keeps the object and causes no write.
      return { configFeature: readFeatures(action.payload.data), error: false };
    case ConfigFeatureTypes.LOAD_CONFIG_FEATURE_FAILURE:
      return { ...state, error: true };
    default:
      return state;
  }
}

interface WithFeatures {
  readonly configFeatureReducer: { readonly configFeature: Features };
}

/** Whether prizes are exchanged through the bag, or one by one. */
export const selectMultItens = ({ configFeatureReducer }: WithFeatures) => configFeatureReducer.configFeature.multItens;

function* load({ payload: { memberNumber } }: ReturnType<typeof loadConfigFeature>) {
  const path = `config/features?memberNumber=${memberNumber}`;
  // Standalone, the features are also requested without a member number. Embedded, an empty number
  // sends no request and ends in the failure action.
  const response =
    memberNumber || isStandalone ? yield* call(apiClient.get<FeaturesResponse | undefined>, path) : undefined;
  yield* put(response?.data ? loadConfigFeatureSuccess(response.data) : loadConfigFeatureFailure());
}

export function* configFeatureSaga() {
  yield* watchLatest(ConfigFeatureTypes.LOAD_CONFIG_FEATURE, load, loadConfigFeatureFailure);
}
