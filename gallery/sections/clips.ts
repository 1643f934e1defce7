/*
 * Shows clips, which cut a node to a rectangle, and masks, which cut it to the shape of another
 * node. Some stand still, and others are kept moving by `repeat`, which starts a tween whose end
 * calls for the next round. The landscapes are made anew for each sample, since a node can have
 * one parent only.
 */
import { Rect } from '../../src/engine/geometry';
import { Image } from '../../src/engine/Image';
import { Node } from '../../src/engine/node';
import { tween, tweenChain } from '../../src/engine/tweens';
import { button, colors, common, picture, text } from '../looks';
import type { Page } from '../Page';

const LANDSCAPE = 'res/image/cn/loading/loading1.jpg';

function landscape(width = 200, height = 140) {
  return new Image(LANDSCAPE).setSize(width, height);
}

/** Runs a movement again and again as long as the node is shown. */
function repeat(node: Node, start: (again: () => void) => void) {
  // The check ends the cycle once the page has been replaced; without it each finished tween would
  // start another on a destroyed node.
  const again = () => {
    if (!node.destroyed) start(again);
  };
  again();
}

/**
 * The circle is drawn round the node's origin, so `setPos` places its centre and a change of scale
 * keeps the centre where it is.
 */
function disc(radius: number) {
  const shape = new Node();
  shape.graphics.circle(0, 0, radius, '#ffffff');
  return shape;
}

export function show(page: Page) {
  page.heading('Clips');
  const part = page.add('a part', landscape());
  part.clip = new Rect(40, 20, 120, 100);
  const bar = page.add('a bar', picture('sjtj_progress_jiaxue').setScale(2));
  // The tween changes this same rectangle, so the bar's clip must go on referring to it.
  const window = new Rect(0, 0, 0, 20);
  bar.clip = window;
  repeat(bar, (again) =>
    tweenChain(window, [
      { to: { width: 110 }, ms: 900 },
      { to: { width: 0 }, ms: 300, done: again },
    ]),
  );

  const outer = page.add('within each other, filter inside', landscape());
  // The outer clip ends at 190, 130. The inner picture starts at 120, 70 and its own clip would
  // reach 210, 160, so 70 by 60 of it remain.
  outer.clip = new Rect(10, 10, 180, 120);
  const inner = outer.addChild(new Image('res/image/com/heroHead/1001.png')).setPos(120, 70);
  inner.clip = new Rect(0, 0, 90, 90);
  inner.gray = true;
  const turned = page.add('turned: the upright box round it', landscape());
  turned.clip = new Rect(60, 30, 80, 80);
  // Turned by 10 degrees, the square of 80 needs an upright box of about 93.
  turned.rotation = 10;

  page.heading('Masks');
  const head = page.add('a disc', new Image('res/image/com/heroHead/1001.png'));
  head.mask = disc(46);
  head.mask.setPos(55, 55);
  const shaped = page.add('a picture', landscape());
  const star = new Image(common('image_xingxing0')).setPos(30, 0);
  star.setSize(140, 140);
  shaped.mask = star;
  const growing = page.add('a disc that grows', landscape());
  const hole = disc(100);
  growing.mask = hole;
  hole.setPos(100, 70);
  repeat(growing, (again) => {
    hole.setScale(0);
    // At 1.3 the radius is 130, which is more than the 122 from the centre to a corner, so the
    // whole picture is uncovered at the end.
    tween(hole, { scaleX: 1.3, scaleY: 1.3 }, 1500, { done: again });
  });
  const lines = page.add('moving text', new Node().setSize(200, 40));
  const ribbon = lines.addChild(text('恭喜道友喜得上品灵宝一件，羡煞旁人！'));
  lines.graphics.rect(0, 0, 200, 40, colors.field);
  lines.clip = new Rect(0, 0, 200, 40);
  repeat(lines, (again) => {
    // Starts at the right edge of the clip and runs until the text has left on the other side, so
    // the jump back is not seen.
    ribbon.x = 200;
    tween(ribbon, { x: -ribbon.width }, 6000, { done: again });
  });
  const removable = page.add('comes and goes without a trace', landscape());
  page.add(
    'mask',
    button('遮罩', () => {
      removable.mask = removable.mask ? null : disc(70).setPos(100, 70);
    }),
  );
}
