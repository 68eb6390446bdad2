import { useSandbox } from '../../../test/sandbox';
import { wholeApp } from '../../../test/wholeApp';

const sandbox = useSandbox();
const app = wholeApp(sandbox);

test('a theme file with entries that are none opens the app all the same', async () => {
  sandbox.world.themes.push(null, 'natal');
  await app.start();
  await app.shown('autenticacao:home');
});
