import { type Plugin, runnerImport } from 'vite';

type Module = typeof import('../sandbox/resources/brought');

/** Puts what the client's own widgets are made of into the build: their scenes and pictures. */
export const bring = (): Plugin => ({
  name: 'bring',
  apply: 'build',
  async generateBundle() {
    const { module } = await runnerImport<Module>('./sandbox/resources/brought.ts');
    for (const [fileName, source] of Object.entries(await module.broughtFiles())) {
      this.emitFile({ type: 'asset', fileName, source });
    }
  },
});
