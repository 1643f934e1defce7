import { build } from 'vite';
import { writeProtocol } from './protocol.ts';

/** What an operator puts on a host: the page and its bundles, without the sandbox. */
writeProtocol();
await build();
