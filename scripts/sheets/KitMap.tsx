/*
 * Hands phones four maps: three share one centre and the same store markers and differ only in
 * span, while country passes neither region nor markers and so relies on ZOVMap's own defaults.
 */
import { ZOVMap } from '@/components/media/ZOVMap';

import { phones } from './Phones';

const stores = [
  { name: 'Loja Pinheiros', latitude: -23.5629, longitude: -46.6944 },
  { name: 'Loja Vila Madalena', latitude: -23.5535, longitude: -46.691 },
  { name: 'Loja Jardins', latitude: -23.5689, longitude: -46.6804 },
];
const region = (span: number) => ({
  latitude: -23.5629,
  longitude: -46.69,
  latitudeDelta: span,
  longitudeDelta: span,
});

export const KitMap = phones({
  district: () => <ZOVMap initialRegion={region(0.03)} markers={stores} />,
  street: () => <ZOVMap initialRegion={region(0.006)} markers={stores} />,
  region: () => <ZOVMap initialRegion={region(0.6)} markers={stores} />,
  country: () => <ZOVMap />,
});
