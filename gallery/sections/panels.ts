/*
 * Shows scroll panels whose content is longer than they are, in both directions and with different
 * elastic ends. The items go into the panel's content, while the background is drawn on the panel
 * itself.
 */
import { ScrollPanel } from '../../src/engine/controls/ScrollPanel';
import { set } from '../../src/engine/set';
import { box, button, colors, text } from '../looks';
import type { Page } from '../Page';

function panel(width: number, height: number, props: Partial<ScrollPanel> = {}) {
  const made = set(new ScrollPanel(), props).setSize(width, height);
  made.graphics.rect(0, 0, width, height, colors.field);
  return made;
}

const story = '青山隐隐水迢迢，秋尽江南草未凋。二十四桥明月夜，玉人何处教吹箫。';

export function show(page: Page) {
  page.heading('Scroll panels');
  const book = page.add('its range follows the text', panel(300, 220));
  // Wrapped at the panel's own width of 300, the text can grow only downwards. The buttons below
  // change it in place, which the scroll range has to follow.
  const lines = text(story.repeat(5), { wordWrap: true, width: 300, fontSize: 20 });
  book.content.addChild(lines);
  page.add(
    'longer',
    button('加长', () => (lines.text += story), 'lan'),
  );
  page.add(
    'shorter',
    button('变短', () => (lines.text = story), 'lan'),
  );

  const strip = page.add(
    'sideways, without elastic ends',
    panel(300, 90, { direction: 'horizontal', elasticDistance: 0 }),
  );
  // Twelve boxes, 90 px apart: the last ends at 11 * 90 + 80 = 1070, far beyond the 300 px in
  // view.
  for (let index = 0; index < 12; index++) {
    const color = index % 2 ? colors.line : colors.accent;
    strip.content.addChild(box(80, 70, color)).setPos(index * 90, 10);
  }
  const soft = page.add('200 ms back, 100 px far', panel(300, 90, { elasticDistance: 100, elasticBackTime: 200 }));
  soft.content.addChild(box(280, 200, colors.line)).setPos(10, 10);

  const fixed = page.add('a range of 40 px', panel(300, 90));
  fixed.content.addChild(box(280, 400, colors.line)).setPos(10, 10);
  // The box reaches down to 410, 320 px past the panel; the range is set by hand to 40 instead.
  fixed.scrollMax = 40;
}
