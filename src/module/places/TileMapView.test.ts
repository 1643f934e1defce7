import { expect, test } from 'vitest';
import { frame } from '../../engine/frame';
import { hitTest } from '../../engine/input';
import { loader } from '../../engine/loader';
import { stage } from '../../engine/stage';
import { type Image, Node } from '../../engine/ui';
import { PointLayer } from './PointLayer';
import { TileMapView } from './TileMapView';

const bytes = (content: unknown) => new TextEncoder().encode(JSON.stringify(content)).buffer;
const arrive = async () => {
  for (let turn = 0; turn < 4; turn++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(16);
  }
};

test('a map looks where it was asked to before it came, and fetches what is near', async () => {
  loader.read = async (path) =>
    path.endsWith('.json') ? bytes({ bg: 7, width: 3000, height: 2000 }) : new Promise(() => {});
  const page = stage.addChild(new Node()).setSize(700, 1000);
  const view = page.addChild(TileMapView.getInstance());
  view.setMapID(77);
  view.watch(2000, 1500);
  await arrive();
  expect([view.width, -view.x, -view.y]).toEqual([3000, 1650, 1000]);
  // A finger finds the ground between the cities.
  expect(view.contains(hitTest(stage, { x: 300, y: 300 }))).toBe(true);
  const fetched = (ground: Node = view.map) =>
    ground.children.flatMap(({ children: [, picture] }) => (picture ? [(picture as Image).skin.slice(-7, -4)] : []));
  expect(fetched()).toContain('2_3');
  expect(fetched()).not.toContain('0_0');
  const cities = view.content.addChild(
    new PointLayer<number, Node>({ key: (x) => x, make: () => new Node(), draw: (city, x) => city.setPos(x, 300) }),
  );
  cities.show([200, 2200]);
  const seen = () => [200, 2200].map((x) => cities.get(x)!.visible);

  view.watch(0, 0);
  expect(fetched()).toContain('0_0');
  expect(fetched()).not.toContain('2_4');
  expect(seen()).toEqual([true, false]);
  view.watch(2000, 0);
  expect(seen()).toEqual([false, true]);
  const small = stage.addChild(new Node()).setSize(300, 300).addChild(view.inSmall(0.4));
  small.watch(0, 0);
  expect(fetched(small)).toContain('0_0');
  expect(fetched(small)).not.toContain('2_4');
  view.dispose();
  expect([view.parent, view.map.children.length]).toEqual([null, 0]);
});

test('two screens share the map: each finds what stands on its own', () => {
  const view = TileMapView.getInstance();
  const [lower, upper] = [0, 1].map(() => ({
    window: stage.addChild(new Node()).setSize(700, 1000),
    city: new Node(),
  }));
  const move = ({ window, city }: typeof lower, id: number) => view.moveInto(window, id, [city]);
  expect([move(lower, 1), move(lower, 1), move(upper, 2)]).toEqual([true, false, true]);
  expect(view.content.children).toEqual([upper.city]);
  view.moveOutOf(lower.window);
  expect(view.parent).toBe(upper.window);
  view.moveOutOf(upper.window);
  expect([move(lower, 1), view.content.children]).toEqual([true, [lower.city]]);
  view.dispose();
});
