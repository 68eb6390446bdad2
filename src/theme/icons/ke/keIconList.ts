import { glyphs } from '../drawing';
import { family } from './family';
import { own } from './own';

export const keIconList = { ...glyphs(family), ...glyphs(own) };
