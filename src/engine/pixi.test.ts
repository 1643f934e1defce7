import { BatchTextureArray, TextureSource } from 'pixi.js';
import { expect, test } from 'vitest';
import './pixi';

test('a batch forgets what it has drawn: each page of painted text would leave its number there', () => {
  const batch = new BatchTextureArray();
  const source = new TextureSource({ width: 1, height: 1 });
  batch.ids[source.uid] = batch.count;
  batch.textures[batch.count++] = source;
  batch.clear();
  expect([Object.keys(batch.ids), batch.textures[0], batch.count]).toEqual([[], null, 0]);
});
