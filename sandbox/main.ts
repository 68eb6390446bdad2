/*
 * Starts the sandbox from environment variables; a BRAND other than `ke` means `ru`.
 */
import { startSandbox } from './server.ts';

const { PORT = '8080', WEB_ROOT, BRAND } = process.env;
const { url } = await startSandbox(Number(PORT), WEB_ROOT, { brand: BRAND === 'ke' ? 'ke' : 'ru', onLog: console.log });
console.log(`sandbox on ${url}`);
