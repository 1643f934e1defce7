import { readdir } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import type { Load } from '../Sandbox';
import { GameServer } from './GameServer';
import type { Flow } from './Player';

const flows = fileURLToPath(new URL('./flows/', import.meta.url));

/** A game with new worlds, in which every file of `flows/` takes part. */
export async function startGame(load: Load) {
  const files = (await readdir(flows)).filter((name) => !name.endsWith('.test.ts'));
  const modules = await Promise.all(files.map((name) => load<{ flow: Flow }>(`game/flows/${name}`)));
  return new GameServer(Object.assign({}, ...modules.map(({ flow }) => flow)));
}
