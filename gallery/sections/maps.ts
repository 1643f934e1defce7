/*
 * Builds a field of 1600 by 1200 behind a window of 672 by 560, with touchable points on it. The
 * points are children of the map, so they travel with it. Two buttons hand the layer new lists of
 * places, and a tap writes a place's id to a label.
 */
import { Rect } from '../../src/engine/geometry';
import { Node } from '../../src/engine/node';
import { PanView } from '../../src/module/places/PanView';
import { PointLayer } from '../../src/module/places/PointLayer';
import { button, colors, picture, text } from '../looks';
import type { Page } from '../Page';

const SIZE = { width: 1600, height: 1200 };
const PLACES = 12;

interface Place {
  id: number;
  x: number;
  y: number;
}

const anywhere = (id: number): Place => ({
  id,
  x: 60 + Math.random() * (SIZE.width - 120),
  y: 60 + Math.random() * (SIZE.height - 120),
});

/** A field that is larger than its window, with places that can be touched. */
export function show(page: Page) {
  page.heading('A map that a finger moves');
  const tapped = text('-');
  const view = page.add('drag it, flick it, tap a place', new Node().setSize(672, 560));
  view.clip = new Rect(0, 0, 672, 560);
  const map = view.addChild(new PanView(SIZE.width, SIZE.height));
  // A chequered ground: odd columns start at y 100, even ones at 0. So x + y is a multiple of 200,
  // and cells where 300 divides it too, such as 0 or 600, get the line colour.
  for (let x = 0; x < SIZE.width; x += 100)
    for (let y = (x / 100) % 2 ? 100 : 0; y < SIZE.height; y += 200)
      map.graphics.rect(x, y, 100, 100, (x + y) % 300 ? colors.field : colors.line);

  const points = map.addChild(
    new PointLayer<Place, Node>({
      key: ({ id }) => id,
      make({ id }) {
        const made = picture('cm_btn_lv2').setAnchor(0.5);
        made.addChild(text(id, { centerX: 0, centerY: 0 }));
        made.on('click', () => {
          tapped.text = `place ${id}`;
        });
        return made;
      },
      draw: (point, { x, y }) => point.setPos(x, y),
    }),
  );
  // Ids stay 1 to 12 from call to call while the coordinates are drawn anew; filtering by id % 2
  // leaves six of them.
  const all = () => Array.from({ length: PLACES }, (_, id) => anywhere(id + 1));
  points.show(all());
  map.watch(SIZE.width / 2, SIZE.height / 2);
  page.add(
    'half of them go, the others move',
    button('更换', () => points.show(all().filter(({ id }) => id % 2))),
  );
  page.add(
    'all are back',
    button('恢复', () => points.show(all())),
  );
  page.add('tapped', tapped);
}
