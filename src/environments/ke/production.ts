/*
 * Assembles Kelmar's production settings. Later spreads win, so productionKeys would replace a
 * value of the same name from the brand or the addresses.
 */
import { endpoints, pages } from '../addresses';
import { productionKeys } from '../production';
import type { Settings } from '../Settings';
import { brand } from './brand';

const settings: Settings = {
  ...brand,
  NAME: 'production',
  ENV_ORBY: 'production',
  ...endpoints('https://api.kelmar.example', 'ke', 'prod'),
  ...pages('https://www.kelmar.example', 'kelmar', 'https://social.kelmar.example'),
  ...productionKeys,
};

export default settings;
