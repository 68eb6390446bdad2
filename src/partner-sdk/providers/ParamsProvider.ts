import { type ComponentType, createContext, useContext, useMemo, useState } from 'react';

import { createProvider } from './createProvider';

type Operation = () => void;
/** SDKs that only the standalone app passes. Each user checks the methods that it needs. */
type PlatformObject = any; // oxlint-disable-line typescript/no-explicit-any

/** What the host passes to the programme for one visit. */
export interface HostParams {
  /** The host's session token for the programme's back-end. */
  jwtToken: string;
  /** Two-letter code of the host. */
  partner: string;
  /** The member's id at the host: the CPF in the supermarkets' apps. */
  member: string;
  /** Leaves the programme. */
  onGoBack: Operation;
  /** Leaves the programme after the member has joined. */
  onGoPartnerScreen: Operation | undefined;
  /** Leaves the programme for the host's home after an exchange. */
  onGoPartnerHome: Operation | undefined;
  environment: string;
  userLongitude: number;
  userLatitude: number;
  /** Opened once the member is known to be active. */
  initialRoute: string;
  analytics: PlatformObject;
  Geolocation: PlatformObject;
  Rate: PlatformObject;
  AndroidMarket: PlatformObject;
  remoteConfig: PlatformObject;
  PushIOManager: PlatformObject;
  AdjustConfig: PlatformObject;
  AdjustEvent: PlatformObject;
  Adjust: PlatformObject;
  RNUxcam: PlatformObject;
  FBSettings: PlatformObject;
  RNPermissionRequest: PlatformObject;
  PERMISSIONS: PlatformObject;
  Recaptcha: ComponentType<PlatformObject> | undefined;
  /** Whether the home may still show the alert about expiring points. */
  expiredOrbyControl: boolean;
}

type SetterName<Field extends string> = Field extends 'analytics' ? 'setAnalyticsObject' : `set${Capitalize<Field>}`;
type Setters = { [Field in keyof HostParams as SetterName<Field>]: (value: HostParams[Field]) => void };

const initial: HostParams = {
  jwtToken: '',
  partner: '',
  member: '',
  onGoBack() {},
  onGoPartnerScreen: undefined,
  onGoPartnerHome: undefined,
  environment: '',
  userLongitude: 0,
  userLatitude: 0,
  initialRoute: 'Home',
  analytics: undefined,
  Geolocation: undefined,
  Rate: undefined,
  AndroidMarket: undefined,
  remoteConfig: undefined,
  PushIOManager: undefined,
  AdjustConfig: undefined,
  AdjustEvent: undefined,
  Adjust: undefined,
  RNUxcam: undefined,
  FBSettings: undefined,
  RNPermissionRequest: undefined,
  PERMISSIONS: undefined,
  Recaptcha: undefined,
  expiredOrbyControl: true,
};

const friendlyNames = new Map([
  ['RU', 'Ruvena'],
  ['KE', 'Kelmar'],
  ['FV', 'Farmavia'],
  ['SL', 'Saludra'],
  // Some hosts still send the chain's old code.
  ['SD', 'Saludra'],
  ['OB', 'Orby'],
]);

/** The host's values, which apply from the first render on and whenever they change. */
export const HostContext = createContext<Partial<HostParams>>({});

const setterName = (field: string) =>
  field === 'analytics' ? 'setAnalyticsObject' : `set${field.charAt(0).toUpperCase()}${field.slice(1)}`;

const initialState = { ...initial, partnerFriendlyName: '' };

/** Applies the host's values, ignoring empty ones. */
function applyHostValues(before: typeof initialState, changes: Partial<HostParams>): typeof initialState {
  const given = Object.fromEntries(Object.entries(changes).filter(([, value]) => value));
  const name = friendlyNames.get(given.partner as string);
  return { ...before, ...given, partnerFriendlyName: name ?? before.partnerFriendlyName };
}

export const [ParamsProvider, useParams] = createProvider(() => {
  const host = useContext(HostContext);
  const [params, setParams] = useState(() => applyHostValues(initialState, host));
  const [appliedHost, setAppliedHost] = useState(host);
  if (appliedHost !== host) {
    setAppliedHost(host);
    setParams((before) => applyHostValues(before, host));
  }

  const setters = useMemo(() => {
    const set = (field: string) => (value: unknown) =>
      setParams((before) => {
        const name = field === 'partner' ? friendlyNames.get(value as string) : undefined;
        return { ...before, [field]: value, partnerFriendlyName: name ?? before.partnerFriendlyName };
      });
    return Object.fromEntries(Object.keys(initial).map((field) => [setterName(field), set(field)])) as Setters;
  }, []);

  return { ...params, ...setters };
});
