import { expect, it } from 'vitest';
import { drawingOf } from '../art/paint';
import { mapFile } from './map';

/** Clouds come in from beyond the edge. */
const layers = ['bgList', 'middleList', 'buildList', 'objList', 'tileList', 'frontList'];

it.each(['1', '123', '77'])('map %s shows pictures that exist, within its size', (id) => {
  const map = JSON.parse(mapFile(id));
  const pieces = layers.flatMap((layer) => map[layer] ?? []).filter(([kind]) => kind < 2);
  expect(pieces.length).toBeGreaterThan(0);
  for (const [kind, name, x, y, scale = 1] of pieces) {
    const picture = drawingOf(`res/map/bg/${map.bg}/${name}.${kind ? 'jpg' : 'png'}`);
    expect(x + picture.width * scale, name).toBeGreaterThan(0);
    expect(x, name).toBeLessThan(map.width);
    expect(y + picture.height * scale, name).toBeGreaterThan(0);
    expect(y, name).toBeLessThan(map.height);
  }
});

it('keeps the order of the plates in the city, by which tutorials find them', () => {
  const plates: [number, string][] = JSON.parse(mapFile('1')).pointList;
  expect([0, 2, 3, 6].map((index) => plates[index][1])).toEqual(['门派', '三界碑', '坊市', '灵圃']);
});
