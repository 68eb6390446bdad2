import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { MemberEmbeddedProvider } from './MemberEmbeddedProvider';

export const activation: Area = {
  routes: { Greeting: lazyPage(async () => (await import('./GreetingPage')).GreetingPage) },
  providers: { MemberEmbeddedProvider },
};
