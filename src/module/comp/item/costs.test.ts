import { beforeEach, expect, test, vi } from 'vitest';
import { Global } from '../../../core/Global';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget } from '../../../core/ui/testing';
import { BagModel } from '../../../data/BagModel';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData } from '../../../net/wire/records';
import { Cost } from './Cost';
import { ItemNum } from './ItemNum';
import { NeedItem } from './NeedItem';

const cost = (id: number, cnt: number) => Object.assign(new ItemData(), { id, cnt, icon: id, name: '<灵石>' });

beforeEach(() => {
  BagModel.attrItemChange(101, 50);
  BagModel.attrItemChange(102, 123_456);
  BagModel.attrItemChange(103, 123_456);
});

test('a cost follows what the player has', () => {
  const text = stage.addChild(new HtmlText());
  const price = stage.addChild(new Label());
  Cost.show(text, cost(101, 60));
  Cost.price(price, cost(101, 60), { enough: '#111111' });
  expect([text.html, price.text, price.color]).toEqual([
    expect.stringMatching(/#9b4e41.*>50<\/span>\/60$/),
    '60',
    '#bd4b50',
  ]);
  BagModel.attrItemChange(101, 60);
  frame.tick();
  expect([text.html, price.color]).toEqual([expect.stringMatching(/#508769.*>60</), '#111111']);
  Cost.show(text, cost(101, 60), { owned: 3 });
  expect(text.html).toMatch(/>3</);
});

test('who can not pay is told what he lacks, and where to get it if the caller wants', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const ask = vi.spyOn(MsgSender, 'CG_ITEM_PATH').mockImplementation(() => {});
  expect([Cost.check(cost(101, 50)), Cost.check(cost(101, 51)), Cost.check(cost(101, 0))]).toEqual([true, false, true]);
  expect(tip.mock.calls).toEqual([['&lt;灵石&gt;不足']]);
  expect(ask).not.toHaveBeenCalled();
  expect(Cost.check(cost(101, 40), { owned: 39, showsWay: true })).toBe(false);
  expect(ask).toHaveBeenCalledExactlyOnceWith(101);
});

test('a box counts in short, jade to the last piece, and keeps a text of its own', () => {
  const box = stage.addChild(blankWidget(ItemNum));
  const { txtNum, imgIcon } = box.ui;
  const shown = (data: number) => {
    box.data = data;
    frame.tick();
    return txtNum.text;
  };
  expect([shown(102), shown(103)]).toEqual(['12.34万', '123456']);
  box.setIcon(7);
  BagModel.attrItemChange(103, 1);
  frame.tick();
  expect([txtNum.text, imgIcon.skin]).toEqual(['123456', 'res/image/com/item/7.png']);
  box.setText('3/5');
  frame.tick();
  expect(txtNum.text).toBe('3/5');
  expect([shown(102), imgIcon.skin]).toEqual(['12.34万', 'res/image/com/item/102.png']);
});

test('the picture of an item that only the server knows comes with its answer', () => {
  const box = stage.addChild(blankWidget(ItemNum));
  box.data = -5;
  frame.tick();
  expect(box.ui.imgIcon.skin).toBe('');
  ItemNum.fillIcon(Object.assign(cost(-5, 1), { icon: 9 }));
  frame.tick();
  expect(box.ui.imgIcon.skin).toBe('res/image/com/item/9.png');
});

test('a tap on the picture tells more of the item or, where it does not, offers more of it', () => {
  const check = vi.spyOn(MsgSender, 'CG_ITEM_CHECK').mockImplementation(() => {});
  const box = blankWidget(ItemNum);
  const more = vi.fn();
  const tap = (settings: Partial<ItemNum>) => {
    Object.assign(box, settings, { data: 101 });
    box.ui.imgIcon.emit('click');
    return [check.mock.calls.length, more.mock.calls.length];
  };
  expect(tap({ btnAddFun: more })).toEqual([0, 0]);
  expect(tap({ btnShowHide: true })).toEqual([0, 1]);
  expect(tap({ iconTipShow: true })).toEqual([1, 1]);
});

test('where nothing can be paid, the box for diamonds offers no more of them', () => {
  Global.chargeClose = true;
  const boxes = [102, 101].map((id) => {
    const box = blankWidget(ItemNum);
    box.btnShowHide = true;
    box.data = id;
    return box.ui.btnAdd.visible;
  });
  Global.chargeClose = false;
  expect(boxes).toEqual([false, true]);
});

test('a cost line shows only what there is to pay', () => {
  const line = stage.addChild(new Node());
  const parts = { xh: new Label(), item1: new Image(), txtItem1: new Label(), txtNeed1: new Label() };
  const second = { item2: new Image(), txtItem2: new Label(), txtNeed2: new Label() };
  for (const [name, part] of Object.entries({ ...parts, ...second })) line.addChild(part).name = name;
  const needs = line.addScript(new NeedItem());
  needs.data = [null, cost(101, 51)];
  expect([parts.xh, parts.item1, second.item2].map(({ visible }) => visible)).toEqual([true, false, true]);
  expect([second.txtItem2.text, second.txtItem2.color, second.txtNeed2.text]).toEqual(['50', '#ad2b45', '/51']);
  needs.data = [];
  expect(parts.xh.visible).toBe(false);
});
