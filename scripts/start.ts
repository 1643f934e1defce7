import { createServer } from 'vite';
import { writeProtocol } from './protocol.ts';

/** The game and its sandbox at one local address. */
writeProtocol();
const server = await createServer({ server: { warmup: { clientFiles: ['./page/boot.ts', './src/game.ts'] } } });
await server.listen();
const [address] = server.resolvedUrls?.local ?? [];
console.log(`\n  The game:    ${address}\n  The gallery: ${address}gallery/\n`);

/** The first pictures are drawn while the browser opens. */
for (const atlas of ['com/login', 'com/common', 'cn/common']) fetch(`${address}ui/${atlas}.atlas`).catch(() => {});
