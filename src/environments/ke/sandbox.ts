/*
 * Assembles Kelmar's sandbox settings; sandbox values replace the brand's where both exist.
 */
import { sandbox } from '../sandbox';
import type { Settings } from '../Settings';
import { brand } from './brand';

const settings: Settings = { ...brand, ...sandbox('ke', 'kelmar') };

export default settings;
