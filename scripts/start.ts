import { createServer } from 'vite';
import { generate } from './generate.ts';

/** The game and its sandbox at one local address. */
generate();
const server = await createServer({
  // The addresses and what the sandbox has answered stay to be read.
  clearScreen: false,
  server: { warmup: { clientFiles: ['./page/boot.ts', './src/game.ts'] } },
});
await server.listen();
// A new screen is known to the editor at once.
server.watcher.on('all', (_event, file) => file.endsWith('.ts') && generate());
const [address] = server.resolvedUrls?.local ?? [];
console.log(`
  The game:    ${address}
  The gallery: ${address}gallery/

  Only this computer can reach them. Type "help" for the sandbox's commands.
`);

/** What players see first is drawn while the browser opens and they look at the login screen. */
const load = async (path: string) => (await fetch(address + path)).text();
const login = ['ui/com/login.atlas', 'ui/com/common.atlas', 'ui/cn/common.atlas', 'res/image/com/logo/bg0.jpg'];
const city = ['ui/com/mainUI/menu.atlas', 'ui/com/mainUI/tiangong.atlas', 'res/map/bg/1/city.jpg'];
try {
  await Promise.all(login.map(load));
  const figures = (await load('res/map/data/1.json')).matchAll(/\[2,"?(\w+)/g);
  // One at a time: what the page itself asks for needn't wait.
  for (const path of [...city, ...Array.from(figures, ([, id]) => `res/spine/${id}.bin`)]) await load(path);
} catch {
  // They are drawn when the page asks for them.
}
