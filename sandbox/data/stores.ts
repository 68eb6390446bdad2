/** A store as the store back-end tells it. */
export interface Store {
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

const store = (
  number: number,
  name: string,
  address: string,
  city: string,
  [latitude, longitude]: readonly [number, number],
  isLarge = true,
): Store => ({
  id: number,
  number,
  name,
  type: isLarge ? 'Hipermercado' : 'Bairro',
  address,
  city,
  latitude,
  longitude,
  tickets_available: true,
  mobile_payment: isLarge,
  caixa_express: isLarge,
});

export const stores: readonly Store[] = [
  store(101, 'Paulista', 'Avenida Paulista, 2064 - Bela Vista', 'São Paulo', [-23.5577, -46.6602]),
  store(102, 'Pinheiros', 'Rua Teodoro Sampaio, 1933 - Pinheiros', 'São Paulo', [-23.5631, -46.6877]),
  store(103, 'Vila Mariana', 'Rua Domingos de Morais, 486 - Vila Mariana', 'São Paulo', [-23.5795, -46.6402], false),
  store(104, 'Moema', 'Alameda dos Arapanés, 1230 - Moema', 'São Paulo', [-23.6049, -46.6659], false),
  store(201, 'Copacabana', 'Rua Siqueira Campos, 69 - Copacabana', 'Rio de Janeiro', [-22.9668, -43.1869]),
  store(301, 'Savassi', 'Rua Pernambuco, 1000 - Savassi', 'Belo Horizonte', [-19.9362, -43.9337]),
  store(401, 'Batel', 'Avenida do Batel, 1440 - Batel', 'Curitiba', [-25.4434, -49.2892]),
  store(501, 'Barra', 'Avenida Centenário, 2992 - Barra', 'Salvador', [-13.0029, -38.5251]),
];
