import { createServer } from 'vite';
import { writeProtocol } from './protocol.ts';

/** The game and its sandbox at one local address. */
writeProtocol();
const server = await createServer({ server: { warmup: { clientFiles: ['./page/boot.ts', './src/game.ts'] } } });
await server.listen();
const [address] = server.resolvedUrls?.local ?? [];
console.log(`
  The game:    ${address}
  The gallery: ${address}gallery/

  Only this computer can reach them. Type "help" for the sandbox's commands.
`);

/** The first pictures are drawn while the browser opens. */
for (const atlas of ['com/login', 'com/common', 'cn/common']) fetch(`${address}ui/${atlas}.atlas`).catch(() => {});
