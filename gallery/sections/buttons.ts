/*
 * Shows buttons in their looks and states and lets them be tried. Most of them share one counter,
 * whose label stands among the samples, so a tap that was heard can be told from one that was not.
 * The last group adds behaviour from outside: a toggle and a button that repeats while it is held.
 */
import { Button } from '../../src/engine/controls/Button';
import { set } from '../../src/engine/set';
import { timers } from '../../src/engine/timers';
import { button, common, picture, text } from '../looks';
import type { Page } from '../Page';

const STATES = 'ui/com/gallery/btn_states2.png';

/**
 * `props` comes last, so a caller can override any of the defaults. The three label colours go
 * with the three states.
 */
function stateful(props: Partial<Button> = {}) {
  const labelColors = '#fff3d6,#f0c24a,#ffffff';
  return set(new Button(STATES), { stateNum: 3, label: '按住我', labelColors, labelSize: 26 }, props);
}

export function show(page: Page) {
  let taps = 0;
  const heard = text('0');
  const count = () => {
    heard.text = ++taps;
  };

  page.heading('Buttons');
  page.add('one picture', button('确定', count)).name = 'ok';
  for (const color of ['cheng', 'hong', 'huang', 'lan', 'zi', 'hui']) page.add(color, button('挑战', count, color));
  const wide = page.add('stretched between its edges', button('前往挑战', count, 'huang'));
  // The grid marks the edges that keep their size; without it the width of 320 would stretch the
  // whole picture.
  wide.sizeGrid = '20,40,20,40';
  wide.width = 320;
  page.add('taps', heard).name = 'taps';

  page.heading('States');
  page.add('normal, pressed, selected', stateful());
  page.add('selected', stateful({ selected: true }));
  page.add('gray: it still answers', stateful({ gray: true })).onClick = count;
  page.add('disabled: it does not', stateful({ disabled: true })).onClick = count;

  page.heading('More on them');
  const marked = page.add('a red dot', button('邮件', count));
  marked.addChild(picture('cm_icon_hongdian')).setPos(130, -8);
  page.add('only a text', set(new Button(), { label: '跳过 >>', labelSize: 24 })).onClick = count;
  const toggled = page.add('selected by each tap', stateful());
  toggled.onClick = () => {
    toggled.selected = !toggled.selected;
  };
  const held = text('0');
  const steady = button('+1', undefined, 'lan');
  const add = () => {
    held.text = Number(held.text) + 1;
  };
  // Both timers are registered under `steady`, so one call ends the wait as well as the
  // repetition.
  const stop = () => timers.clearAll(steady);
  // The press counts at once; after 500 ms the loop adds one each 100 ms, so a second's hold gives
  // about six.
  steady.on('down', () => {
    add();
    timers.once(500, steady, () => timers.loop(100, steady, add));
  });
  // 'out' is needed too: a finger that slides off before it lifts would otherwise leave the loop
  // running.
  steady.on('up', stop).on('out', stop);
  page.add('held, it repeats', steady);
  page.add('held', held);
  page.add('a picture alone', new Button(common('cm_frame_daoju5'))).onClick = count;
}
