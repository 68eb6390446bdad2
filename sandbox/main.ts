import { startSandbox } from './server.ts';

const { url } = await startSandbox(Number(process.env.PORT ?? 8080), process.env.WEB_ROOT, { onLog: console.log });
console.log(`sandbox on ${url}`);
