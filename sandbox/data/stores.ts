/** A store as the store back-end sends it. */
export interface Store {
  /** The same id in every shop. */
  readonly id: number;
  readonly number: number;
  readonly name: string;
  readonly type: string;
  readonly address: string;
  readonly city: string;
  readonly latitude: number;
  readonly longitude: number;
  readonly tickets_available: boolean;
  readonly mobile_payment: boolean;
  readonly caixa_express: boolean;
}

/** Further fields that the shops know. */
export interface ShopStore extends Store {
  readonly street: string;
  readonly address_number: string;
  readonly zip: string;
  readonly state: string;
}

type Place = readonly [street: string, number: string, district: string, city: string, state: string, zip: string];

const store = (
  number: number,
  name: string,
  [street, houseNumber, district, city, state, zip]: Place,
  [latitude, longitude]: readonly [number, number],
  isLarge = true,
): ShopStore => ({
  id: number,
  number,
  name,
  type: isLarge ? 'Hipermercado' : 'Bairro',
  address: `${street}, ${houseNumber} - ${district}`,
  city,
  latitude,
  longitude,
  tickets_available: number % 5 !== 0,
  mobile_payment: isLarge,
  caixa_express: isLarge,
  street,
  address_number: houseNumber,
  zip,
  state,
});

const inSaoPaulo = (street: string, number: string, district: string, zip: string): Place => [
  street,
  number,
  district,
  'São Paulo',
  'SP',
  zip,
];

export const stores: readonly ShopStore[] = [
  store(101, 'Paulista', inSaoPaulo('Avenida Paulista', '2064', 'Bela Vista', '01310200'), [-23.5577, -46.6602]),
  store(102, 'Pinheiros', inSaoPaulo('Rua Teodoro Sampaio', '1933', 'Pinheiros', '05405150'), [-23.5631, -46.6877]),
  store(
    103,
    'Vila Mariana',
    inSaoPaulo('Rua Domingos de Morais', '486', 'Vila Mariana', '04010000'),
    [-23.5795, -46.6402],
    false,
  ),
  store(104, 'Moema', inSaoPaulo('Alameda dos Arapanés', '1230', 'Moema', '04524001'), [-23.6049, -46.6659], false),
  store(105, 'Jardins', inSaoPaulo('Rua Pamplona', '1704', 'Jardim Paulista', '01405002'), [-23.5712, -46.6601], false),
  store(106, 'Paraíso', inSaoPaulo('Rua Tutoia', '295', 'Paraíso', '04007001'), [-23.5757, -46.6491], false),
  store(107, 'Aclimação', inSaoPaulo('Avenida Aclimação', '412', 'Aclimação', '01531000'), [-23.5699, -46.6318]),
  store(108, 'Consolação', inSaoPaulo('Rua Augusta', '1371', 'Consolação', '01305100'), [-23.5545, -46.6547], false),
  store(109, 'Higienópolis', inSaoPaulo('Avenida Angélica', '546', 'Santa Cecília', '01228000'), [-23.5391, -46.6554]),
  store(110, 'Itaim', inSaoPaulo('Rua João Cachoeira', '899', 'Itaim Bibi', '04535013'), [-23.5871, -46.6764]),
  store(111, 'Vila Olímpia', inSaoPaulo('Rua Funchal', '290', 'Vila Olímpia', '04551060'), [-23.5943, -46.6893], false),
  store(112, 'Saúde', inSaoPaulo('Avenida Jabaquara', '1580', 'Saúde', '04046200'), [-23.6183, -46.6388]),
  store(113, 'Ipiranga', inSaoPaulo('Rua Silva Bueno', '1442', 'Ipiranga', '04208000'), [-23.5934, -46.6025]),
  store(114, 'Tatuapé', inSaoPaulo('Rua Tuiuti', '2100', 'Tatuapé', '03307000'), [-23.5404, -46.5765]),
  store(115, 'Santana', inSaoPaulo('Rua Voluntários da Pátria', '2041', 'Santana', '02011300'), [-23.5014, -46.6249]),
  store(
    116,
    'Perdizes',
    inSaoPaulo('Rua Cardoso de Almeida', '640', 'Perdizes', '05013000'),
    [-23.5349, -46.6745],
    false,
  ),
  store(
    117,
    'Butantã',
    inSaoPaulo('Avenida Corifeu de Azevedo Marques', '4020', 'Butantã', '05339000'),
    [-23.5662, -46.7402],
  ),
  store(
    118,
    'Santo Amaro',
    inSaoPaulo('Avenida Adolfo Pinheiro', '1029', 'Santo Amaro', '04733100'),
    [-23.6497, -46.7012],
  ),
  store(
    121,
    'Guarulhos',
    ['Avenida Tiradentes', '1698', 'Centro', 'Guarulhos', 'SP', '07090000'],
    [-23.4646, -46.5331],
  ),
  store(122, 'Osasco', ['Rua Antônio Agu', '780', 'Centro', 'Osasco', 'SP', '06013006'], [-23.5327, -46.7774]),
  store(
    123,
    'Santo André',
    ['Avenida Portugal', '1126', 'Centro', 'Santo André', 'SP', '09041320'],
    [-23.6619, -46.5349],
  ),
  store(
    124,
    'São Bernardo',
    ['Rua Marechal Deodoro', '1900', 'Centro', 'São Bernardo do Campo', 'SP', '09710201'],
    [-23.7094, -46.5503],
  ),
  store(
    125,
    'São Caetano',
    ['Rua Santa Catarina', '240', 'Centro', 'São Caetano do Sul', 'SP', '09510120'],
    [-23.6142, -46.5713],
    false,
  ),
  store(
    126,
    'Alphaville',
    ['Alameda Rio Negro', '500', 'Alphaville', 'Barueri', 'SP', '06454000'],
    [-23.4998, -46.8484],
  ),
  store(131, 'Santos', ['Avenida Ana Costa', '340', 'Gonzaga', 'Santos', 'SP', '11060002'], [-23.9618, -46.3322]),
  store(132, 'Jundiaí', ['Avenida Jundiaí', '810', 'Anhangabaú', 'Jundiaí', 'SP', '13208053'], [-23.1933, -46.8962]),
  store(133, 'Cambuí', ['Rua Coronel Quirino', '1270', 'Cambuí', 'Campinas', 'SP', '13025002'], [-22.8967, -47.0514]),
  store(
    201,
    'Copacabana',
    ['Rua Siqueira Campos', '69', 'Copacabana', 'Rio de Janeiro', 'RJ', '22031071'],
    [-22.9668, -43.1869],
  ),
  store(
    301,
    'Savassi',
    ['Rua Pernambuco', '1000', 'Savassi', 'Belo Horizonte', 'MG', '30130151'],
    [-19.9362, -43.9337],
  ),
  store(401, 'Batel', ['Avenida do Batel', '1440', 'Batel', 'Curitiba', 'PR', '80420090'], [-25.4434, -49.2892]),
  store(501, 'Barra', ['Avenida Centenário', '2992', 'Barra', 'Salvador', 'BA', '40155150'], [-13.0029, -38.5251]),
];

const EARTH_RADIUS_KM = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Distance as the crow flies, in kilometres. */
export function distanceKm(from: Pick<Store, 'latitude' | 'longitude'>, to: Pick<Store, 'latitude' | 'longitude'>) {
  const [north, east] = [radians(to.latitude - from.latitude), radians(to.longitude - from.longitude)];
  const across = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(Math.sin(north / 2) ** 2 + across * Math.sin(east / 2) ** 2));
}

/** Returns the stores with their distance in kilometres, nearest first. */
export const storesFrom = (place: Pick<Store, 'latitude' | 'longitude'>) =>
  stores.map((one) => ({ ...one, distance: distanceKm(place, one) })).toSorted((a, b) => a.distance - b.distance);
