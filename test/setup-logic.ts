import { backendAddress } from './backend';

await backendAddress();
