import type { Feature } from '../routes.ts';
import { ads } from './ads.ts';
import { controls } from './controls.ts';
import { customer } from './customer.ts';
import { homeModules } from './homeModules.ts';
import { links } from './links.ts';
import { pages } from './pages.ts';
import { passwords } from './passwords.ts';
import { physicalStores } from './physicalStores.ts';
import { pictures } from './pictures.ts';
import { products } from './products.ts';
import { search } from './search.ts';
import { shell } from './shell.ts';
import { signIn } from './signIn.ts';
import { signUp } from './signUp.ts';
import { social } from './social.ts';
import { tracking } from './tracking.ts';
import { updates } from './updates.ts';
import { vendors } from './vendors.ts';

/** Every area of the back-end. */
export const features: readonly Feature[] = [
  ads,
  controls,
  customer,
  homeModules,
  links,
  pages,
  passwords,
  physicalStores,
  pictures,
  products,
  search,
  shell,
  signIn,
  signUp,
  social,
  tracking,
  updates,
  vendors,
];
