import { glyphs } from '../drawing';
import { family } from './family';
import { own } from './own';

export const commonIconList = { ...glyphs(family), ...glyphs(own) };
