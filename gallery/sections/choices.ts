/*
 * Shows the controls for choosing: check boxes, radio groups and a drop-down menu. The check boxes
 * and groups are set up through properties alone, and one box reports its 'change' into a label.
 * The drop-down is put together by hand from a button, a hidden menu and `dropDown`, which joins
 * them when the button is tapped.
 */
import { CheckBox } from '../../src/engine/controls/CheckBox';
import { dropDown } from '../../src/engine/controls/dropDown';
import { RadioGroup } from '../../src/engine/controls/RadioGroup';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { box, button, colors, common, picture, text } from '../looks';
import type { Page } from '../Page';

function checkBox(label: string, props: Partial<CheckBox> = {}) {
  return set(new CheckBox(common('cm_checkbox')), { label, labelSize: 22, labelColors: colors.text }, props);
}

/**
 * The number of ranks sets the height of the menu, and their order must match that of the entries,
 * because `choose` looks the label up by index.
 */
const ranks = ['全部', '宗主', '长老', '弟子'];

/** A field with the present choice, over a menu that lies hidden in it. */
function rankFilter() {
  const owner = new Node().setSize(160, 58);
  const field = owner.addChild(button(ranks[0], undefined, 'huang'));
  // Hangs at y 60, just below the owner's height of 58. Four entries of 48 and 24 of border make
  // 216; the entries begin at 12 and end at 204, which leaves 12 at the foot as well.
  const menu = owner
    .addChild(new Node())
    .setPos(0, 60)
    .setSize(150, ranks.length * 48 + 24);
  menu.visible = false;
  const frame = menu.addChild(picture('cm_frame_tips')).setSize(150, ranks.length * 48 + 24);
  frame.sizeGrid = '36,48,41,44';
  const entries = ranks.map((rank, index) => {
    const entry = menu
      .addChild(new Node())
      .setPos(0, index * 48 + 12)
      .setSize(150, 48);
    entry.addChild(text(rank, { centerX: 0, centerY: 0 }));
    return entry;
  });
  const choose = (index: number) => {
    field.label = ranks[index];
  };
  // The menu and its entries are made once and handed over anew at each tap.
  field.onClick = () => dropDown(menu, entries, { choose });
  return owner;
}

export function show(page: Page) {
  page.heading('Check boxes');
  const heard = text('-');
  const box1 = page.add('tap it', checkBox('自动战斗'));
  box1.on('change', (ticked: boolean) => {
    heard.text = ticked ? 'ticked' : 'cleared';
  });
  page.add('ticked', checkBox('今日不再提示', { selected: true }));
  page.add('only shows', checkBox('已完成', { selected: true, displayOnly: true }));
  page.add('disabled', checkBox('未开启', { disabled: true }));
  page.add('without a text', checkBox(''));
  page.add('heard', heard);

  page.heading('One of several');
  const group = new RadioGroup();
  set(group, { skin: common('cm_checkbox'), labelSize: 22, labelColors: colors.text, space: 30 });
  // One string holds all the labels, parted by commas. It is set before the index, so that index 0
  // has an option to point to.
  group.labels = '显示,隐藏,仅好友';
  group.selectedIndex = 0;
  page.add('side by side', group);
  const column = set(new RadioGroup(), { skin: common('cm_checkbox'), labelSize: 22, space: 6 });
  set(column, { direction: 'vertical', labels: '简体中文,English,Tiếng Việt', selectedIndex: 1 });
  page.add('one below the other', column);

  page.heading('Drop-down');
  page.add('a press outside closes it', rankFilter());
  // Stands next to the drop-down to give the open menu something to cover.
  page.add('it lies above the rest', box(160, 140)).addChild(text('……', { centerX: 0, centerY: 0 }));
}
