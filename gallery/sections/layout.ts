/*
 * Shows children placed by their distances to a parent, and how they follow when its size changes
 * by a button or a tween. A second lane turns this round: the parent stays as it is and the
 * child's own distance is tweened.
 */
import type { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { tweenChain } from '../../src/engine/tweens';
import { box, button, colors, text } from '../looks';
import type { Page } from '../Page';

const ties: Partial<Node>[] = [
  { left: 10, top: 10 },
  { right: 10, top: 10 },
  { left: 10, bottom: 10 },
  { right: 10, bottom: 10 },
  { centerX: 0, top: 10 },
  { centerX: 0, centerY: 0 },
  { right: 10, centerY: 0 },
];

function chip(content: string) {
  const made = box(120, 36, colors.line);
  made.addChild(text(content, { fontSize: 16, centerX: 0, centerY: 0 }));
  return made;
}

/**
 * Makes the caption from the tie's keys: `centerX` with `top` reads 'X top'.
 */
const nameOf = (tie: Partial<Node>) => Object.keys(tie).join(' ').replaceAll('center', '');

export function show(page: Page) {
  page.heading('Distances to the parent');
  const parent = page.add('every child follows at once', box(460, 260));
  for (const tie of ties) set(parent.addChild(chip(nameOf(tie))), tie);
  const stretched = parent.addChild(chip('left right'));
  // Two opposite distances settle the width: 440 in a parent of 460, and 640 once it is 660 wide.
  set(stretched, { left: 10, right: 10, top: 60 });
  const mirrored = parent.addChild(chip('mirrored'));
  set(mirrored, { scaleX: -1, left: 10, centerY: 0 });
  // Returns a function, so the size changes on the tap and not while the page is built.
  const resize = (width: number, height: number) => () => parent.setSize(width, height);
  page.add('wide', button('宽', resize(660, 260), 'lan'));
  page.add('high', button('高', resize(460, 340), 'lan'));
  page.add(
    'growing',
    button('动', () => grow(parent), 'lan'),
  );

  page.heading('As the target of a tween');
  const lane = page.add('centerX', box(660, 60));
  const runner = lane.addChild(chip('centerX'));
  set(runner, { centerX: 0, centerY: 0 });
  page.add(
    'from the right',
    button('飞入', () => flyIn(runner), 'lan'),
  );
}

function grow(parent: Node) {
  // Grows and then returns to the size the box was made with, whatever size the buttons had given
  // it before.
  const steps = [
    { to: { width: 660, height: 340 }, ms: 600 },
    { to: { width: 460, height: 260 }, ms: 600 },
  ];
  tweenChain(parent, steps, { replace: true });
}

function flyIn(runner: Node) {
  // Measured from the middle of a lane 660 wide, 700 puts the chip wholly past the right edge
  // before it flies in.
  runner.centerX = 700;
  tweenChain(runner, [{ to: { centerX: 0 }, ms: 500, ease: 'backOut' }], { replace: true });
}
