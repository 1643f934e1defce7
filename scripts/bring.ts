import { createHash } from 'node:crypto';
import { type Plugin, runnerImport } from 'vite';

type Module = typeof import('../sandbox/resources/brought');

/** Puts what the client's own widgets are made of into the build: their scenes and pictures. */
export function bring(): Plugin {
  let files: [name: string, source: string | Uint8Array][] = [];
  let folder = '';
  return {
    name: 'bring',
    apply: 'build',
    async buildStart() {
      const { module } = await runnerImport<Module>('./sandbox/resources/brought.ts');
      files = Object.entries(await module.broughtFiles());
      const hash = createHash('sha256');
      for (const [name, source] of files) hash.update(name).update(source);
      folder = `assets/client-${hash.digest('hex').slice(0, 8)}/`;
    },
    transform: {
      filter: { id: /\/src\/engine\/ownFolder\.ts$/ },
      handler: () => `export const ownFolder = '${folder}';`,
    },
    generateBundle() {
      for (const [name, source] of files) this.emitFile({ type: 'asset', fileName: folder + name, source });
    },
  };
}
