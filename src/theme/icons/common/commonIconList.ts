import { glyphs } from '../drawing';
import { art } from './art';
import { family } from './family';
import { own } from './own';

const lines = glyphs({ ...family, ...own });

export const commonIconList = { ...lines, ...art, 'telvo-delivery-modality': lines['scooter-delivery'] };
