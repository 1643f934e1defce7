import { fileURLToPath } from 'node:url';
import { writePanels } from './panels.ts';
import { writeProtocol } from './protocol.ts';

/** Makes the sources that are not in git. Files that stay the same are left alone, so that watchers stay calm. */
export const generate = () => writeProtocol() + writePanels();

if (process.argv[1] === fileURLToPath(import.meta.url)) console.log(`${generate()} files written`);
