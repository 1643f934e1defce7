import { type Plugin, runnerImport } from 'vite';
import type { SceneEntry } from '../src/engine/scene/format.ts';

/** Puts the scenes of the client's own widgets into the build: no operator's resource tree has them. */
export const clientScenes = (): Plugin => ({
  name: 'client-scenes',
  apply: 'build',
  async generateBundle() {
    const { module } = await runnerImport<{ scenes: Record<string, SceneEntry> }>('./sandbox/scenes/client.ts');
    for (const [fileName, scene] of Object.entries(module.scenes)) {
      this.emitFile({ type: 'asset', fileName, source: JSON.stringify(scene) });
    }
  },
});
