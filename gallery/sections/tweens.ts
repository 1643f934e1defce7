import { type Ease, eases } from '../../src/engine/ease';
import { Image } from '../../src/engine/Image';
import { Node } from '../../src/engine/node';
import { Timeline } from '../../src/engine/timeline';
import { tween, tweenChain, tweenFrom, tweens } from '../../src/engine/tweens';
import { box, button, colors } from '../looks';
import type { Page } from '../Page';

const SIDE = 96;

/** The way of an easing, and a dot that runs along it. */
function curve(ease: Ease) {
  const field = box(SIDE, SIDE + 40);
  const path = field.addChild(new Node()).setPos(0, SIDE + 20);
  const at = (time: number) => -eases[ease](time) * SIDE;
  for (let x = 0; x < SIDE; x += 2) {
    path.graphics.line(x, at(x / SIDE), x + 2, at((x + 2) / SIDE), colors.line, 2);
  }
  const dot = path.addChild(box(10, 10, colors.accent));
  dot.setAnchor(0.5);
  const run = () => {
    dot.setPos(0, 0);
    tween(dot, { x: SIDE }, 1500);
    tween(dot, { y: -SIDE }, 1500, { ease });
    tween(dot, { alpha: 1 }, 500, { delay: 1500, done: run });
  };
  run();
  return field;
}

function head() {
  const made = new Image('res/image/com/heroHead/1001.png');
  return made.setScale(0.8);
}

export function show(page: Page) {
  page.heading('Easings');
  for (const ease of Object.keys(eases) as Ease[]) page.add(ease, curve(ease));

  page.heading('Steps');
  const lane = page.add('there and back', box(660, 90));
  const runner = lane.addChild(head());
  const steps = [
    { to: { x: 560 }, ms: 700, ease: 'cubicInOut' as const },
    { to: { scaleX: -0.8, x: 648 }, ms: 150 },
    { to: { x: 88 }, ms: 700, ease: 'cubicInOut' as const },
    { to: { scaleX: 0.8, x: 0 }, ms: 150 },
  ];
  page.add(
    'go',
    button('出发', () => tweenChain(runner, steps, { replace: true }), 'lan'),
  );
  page.add(
    'stop',
    button('停下', () => tweens.stop(runner), 'lan'),
  );
  page.add(
    'to the end',
    button('终点', () => tweens.finish(runner), 'lan'),
  );
  page.add(
    'from above',
    button('落下', () => tweenFrom(runner, { y: -80, alpha: 0 }, 400, { ease: 'backOut' }), 'lan'),
  );

  page.heading('Time line');
  const stageOf = page.add('without end, with a hold', box(660, 100));
  const line = new Timeline();
  for (let index = 0; index < 6; index++) {
    const one = stageOf.addChild(head()).setPos(10 + index * 108, 6);
    line.to(one, { y: -14 }, 150, { at: index * 100, ease: 'quadOut' });
    line.to(one, { y: 6 }, 250, { ease: 'quadIn' });
  }
  line.hold(600).play(true);
}
