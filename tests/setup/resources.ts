import { afterAll, vi } from 'vitest';
import { loader } from '../../src/engine/loader';
import { until } from './screen';

/** Until the end of the file's tests all files come from here: black pictures of 150 x 58, unless told otherwise. */
export function fakeResources(make: typeof loader.read = blackPicture) {
  const { read, tries } = loader;
  Object.assign(loader, { read: make, tries: 1 });
  const silence = vi.spyOn(console, 'warn').mockImplementation(() => {});
  afterAll(async () => {
    await until(() => !loader.isBusy);
    Object.assign(loader, { read, tries });
    silence.mockRestore();
  });
}

async function blackPicture(address: string) {
  if (!/\.(png|jpg)$/.test(address)) throw new Error('There is no such file.');
  const canvas = new OffscreenCanvas(150, 58);
  canvas.getContext('2d')!.fillRect(0, 0, 150, 58);
  return (await canvas.convertToBlob()).arrayBuffer();
}
