import { createServer } from 'vite';
import { writeProtocol } from './protocol.ts';

/** The game and its sandbox at one local address. */
writeProtocol();
const server = await createServer();
await server.listen();
const [address] = server.resolvedUrls?.local ?? [];
console.log(`\n  The game:    ${address}\n  The gallery: ${address}gallery/\n`);
