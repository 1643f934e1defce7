import { Button } from '../../src/engine/controls/Button';
import { List } from '../../src/engine/controls/List';
import { ScrollPanel } from '../../src/engine/controls/ScrollPanel';
import { TabStrip } from '../../src/engine/controls/TabStrip';
import { Image } from '../../src/engine/Image';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { timers } from '../../src/engine/timers';
import { BillboardTab } from '../../src/module/billboard/BillboardTab';
import { HubStrip } from '../../src/module/comp/tabs/HubStrip';
import { TabHost } from '../../src/module/comp/tabs/TabHost';
import { button, picture, text } from '../looks';
import type { Page } from '../Page';

function tabs(labels: string | string[], props: Partial<TabStrip> = {}) {
  const strip = new TabStrip();
  const look = { skin: 'ui/com/gallery/tab_states.png', stateNum: 2, labelSize: 24, space: 6 };
  set(strip, look, { labelColors: '#7a6a52,#fff3d6' }, props);
  strip.labels = labels;
  return strip;
}

/** What a scene has for each page of a hub. */
function makePageTab() {
  const tab = new Node().setSize(110, 110);
  tab.addChild(new Image()).setSize(76, 76).setPos(17, 4).name = 'imgIcon';
  tab.addChild(picture('cm_select_yuan')).setSize(88, 88).setPos(11, -2).name = 'spSelect';
  tab.addChild(text('', { width: 110, align: 'center' })).setPos(0, 84).name = 'txtName';
  tab.addChild(picture('cm_icon_hongdian')).setPos(74, 0).name = 'red';
  return tab;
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

  page.heading('From a table');
  const bar = new Node().setSize(664, 62);
  const told = text('-');
  const buttons = [0, 1, 2, 3].map((index) => {
    const tab = bar.addChild(set(new Button(), { labelFont: 'MyFont', labelSize: 30 }));
    tab.addChild(picture('cm_icon_hongdian')).setPos(126, -6).name = 'red';
    return tab.setSize(160, 62).setPos(index * 168, 0);
  });
  page.add('with a red dot, and one that is locked', bar);
  page.add('shown', told);
  const rows = [
    { label: '装备' },
    { label: '强化', red: () => true },
    { label: '分解' },
    { label: '合成', lock: () => '玩家达到60级开放!' },
  ];
  new TabHost(buttons, { rows, look: 'row', onSelect: ({ label }) => set(told, { text: label }) }).show();

  page.heading('Named by the server');
  const boards = ['战力榜', '众生榜', '仙家榜', '一个名字特别长的榜', '门派榜'].map((name, index) => ({
    name,
    red: index % 2,
  }));
  const named = page.add('boards', new BillboardTab().setSize(660, 66));
  named.setData(boards);
  named.scrollIndex(2);

  const pages = page.add('pages of a hub', new List().setSize(660, 110));
  set(pages, { direction: 'horizontal', repeatY: 1, spaceX: 12, template: makePageTab });
  const hub = new HubStrip(pages, { icon: (panelID) => `res/image/com/huodong/menu/${panelID}.png` });
  const offers = boards.map((board, id) => ({ ...board, id, panelID: 2391 + 10 * (id % 3) }));
  hub.onPick = (index) => hub.show(offers, index);
  hub.show(offers, 1);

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
