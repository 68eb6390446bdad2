/*
 * Assembles Ruvix's production settings. The Settings annotation makes the type check fail if a
 * required value is in none of the parts.
 */
import { endpoints, pages } from '../addresses';
import { productionKeys } from '../production';
import type { Settings } from '../Settings';
import { brand } from './brand';

const settings: Settings = {
  ...brand,
  NAME: 'production',
  ENV_ORBY: 'production',
  ...endpoints('https://api.ruvena.example', 'ru', 'prod'),
  ...pages('https://www.ruvena.example', 'ruvena', 'https://social.ruvena.example'),
  ...productionKeys,
};

export default settings;
