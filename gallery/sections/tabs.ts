import { ScrollPanel } from '../../src/engine/controls/ScrollPanel';
import { TabStrip } from '../../src/engine/controls/TabStrip';
import { set } from '../../src/engine/set';
import { timers } from '../../src/engine/timers';
import { button, picture, text } from '../looks';
import type { Page } from '../Page';

function tabs(labels: string | string[], props: Partial<TabStrip> = {}) {
  const strip = new TabStrip();
  const look = { skin: 'ui/com/gallery/tab_states.png', stateNum: 2, labelSize: 24, space: 6 };
  set(strip, look, { labelColors: '#7a6a52,#fff3d6' }, props);
  strip.labels = labels;
  return strip;
}

export function show(page: Page) {
  page.heading('Tabs');
  const heard = text('-');
  const strip = page.add('side by side', tabs('装备,强化,分解,合成'));
  strip.name = 'tabs';
  strip.selectHandler = (index) => {
    heard.text = `selected ${index}`;
  };
  strip.selectedIndex = 0;
  strip.buttonAt(2)?.addChild(picture('cm_icon_hongdian')).setPos(110, -6);
  page.add('heard', heard);
  page.add(
    'none',
    button('-1', () => (strip.selectedIndex = -1), 'hui'),
  );
  page.add(
    'again',
    button('强选', () => strip.forceSelect(1), 'hui'),
  );

  page.heading('Standing, and refusing');
  const column = page.add('one below the other', tabs('周一,周二,周三', { direction: 'vertical' }));
  column.selectedIndex = 2;
  const strict = page.add('the last one is locked', tabs(['初级', '中级', '高级']));
  strict.selectedIndex = 0;
  let former = 0;
  strict.selectHandler = (index) => {
    if (index !== 2) former = index;
    else timers.frames(1, strict, () => strict.selectSilently(former));
  };

  page.heading('More than there is room for');
  const panel = new ScrollPanel().setSize(660, 66);
  panel.direction = 'horizontal';
  const wide = panel.content.addChild(tabs(Array.from({ length: 12 }, (_, index) => `第${index + 1}章`)));
  wide.selectedIndex = 0;
  page.add('drag it', panel);
  page.add(
    'by code',
    button('第8章', () => (panel.scrollValue = 7 * 158), 'lan'),
  );
}
