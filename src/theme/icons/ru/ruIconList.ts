import { commonIconList } from '../common/commonIconList';
import { glyphs } from '../drawing';
import { art } from './art';
import { family } from './family';
import { logos } from './logos';
import { own } from './own';

export const ruIconList = {
  ...glyphs({ ...family, ...own }),
  ...art,
  ...logos,
  'holder-cart': commonIconList.cart3,
};
