import { beforeEach, expect, test, vi } from 'vitest';
import type { Given } from '../../../protocol/codec';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { Button, List, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { HeroDetailInfo, HeroSimple, type HeroUpInfo } from '../../net/wire/records';
import '../bag/BagDispatch';
import { Skill } from '../comp/skill/Skill';
import '../leaderUp/CommonUpPanel';
import { currentHero } from './currentHero';
import { HeroBeforeBreakPanel } from './HeroBeforeBreakPanel';
import { HeroDetail } from './HeroDetail';
import './HeroDispatch';
import { HeroPanel } from './HeroPanel';

const { sent, push } = fakeServer();
const hero = (heroUuid = 'a', fields: Partial<HeroSimple> = {}) => ({ id: 1, heroUuid, lv: 10, camp: 4, ...fields });
const detailOf = (heroUuid = 'a') => new HeroDetailInfo(Object.assign(new HeroSimple(), hero(heroUuid)));

const plain = { isTupo: 0, maxLvType: 0, upLvCnt: 1, oneKeyUpLv: 0, upCost: [] };
const tell = (info: Given<HeroUpInfo> = {}, heroSimple = hero()) =>
  push('GC_HERO_UP_QUERY', { info: { ...plain, ...info, hero: { heroSimple, maxLv: 20 } } });
const answer = (result: number) => push('GC_HERO_UP_DO', { result, zhandouli: 500 });
const levelled = () => sent.filter(({ name }) => name === 'CG_HERO_UP_DO').map(({ fields }) => fields);

const { ui: screen } = showBlank(HeroPanel);
const page = showBlank(HeroDetail);
const { btnUp, btnLock, btnOneKey, btnTupo, cost, skills } = page.ui;

/** What scripts find within their nodes, as in a scene. */
function add<Part extends Node>(part: Part, name: string, parent: Node) {
  parent.addChild(part).name = name;
}
const dialog = showBlank(HeroBeforeBreakPanel);
dialog.close();
for (const owner of [cost.owner, dialog.ui.cost.owner]) {
  add(new Node(), 'bg', owner);
  add(new List(), 'list', owner);
}
for (const name of ['0', '1', '2', '3']) add(new Button(), name, screen.tab.owner);
for (const number of [1, 2, 3, 4, 5]) add(blankWidget(Skill), `skill${number}`, skills.owner);

function open(heroUuid = 'a') {
  MsgSender.CG_HERO_DETAIL(heroUuid);
  HeroPanel.getInstance().GC_HERO_DETAIL(detailOf(heroUuid), 1, 0, 0, 0);
  HeroPanel.getInstance().open();
  page.setParent(screen.box);
  page.show();
  tell({}, hero(heroUuid));
  sent.length = 0;
}

const press = (button: Node) => button.emit('down');
const release = () => stage.emit('capture:up');

beforeEach(() => {
  HeroPanel.getInstance().close();
  page.close();
  frame.tick(4000);
  open();
});

test('a tap is one level, however short it is and however often it comes before the answer', () => {
  press(btnUp);
  release();
  frame.tick(200);
  press(btnUp);
  release();
  frame.tick(400);
  expect(levelled()).toEqual([{ heroUuid: 'a', kind: 0 }]);
  answer(0);
  frame.tick(700);
  expect(levelled()).toHaveLength(1);
});

test('held, the button goes on after each answer, until a breakthrough is due or the finger goes', () => {
  press(btnUp);
  frame.tick(200);
  answer(0);
  frame.tick(590);
  expect(levelled()).toHaveLength(1);
  frame.tick(10);
  expect(levelled()).toHaveLength(2);
  tell({ isTupo: 1 });
  answer(0);
  frame.tick(700);
  expect([levelled().length, btnUp.visible, btnTupo.visible]).toEqual([2, false, true]);
  release();

  tell();
  press(btnUp);
  frame.tick(200);
  answer(1);
  frame.tick(700);
  expect(levelled()).toHaveLength(3);
});

test('a press that began on one hero never levels the next one, nor anybody once the page has closed', () => {
  press(btnUp);
  currentHero.take(detailOf('b'), true);
  tell({}, hero('b'));
  frame.tick(300);
  expect(levelled()).toEqual([]);
  release();
  press(btnUp);
  page.close();
  frame.tick(300);
  expect(levelled()).toEqual([]);
});

test('what comes about a hero whom the player has left is dropped', () => {
  currentHero.take(detailOf('b'), true);
  tell({}, hero('b', { lv: 33 }));
  tell({}, hero('a', { lv: 99 }));
  expect(page.ui.txtLv.text).toBe('33');
});

const controls = ['btnUp', 'btnOneKey', 'btnTupo', 'btnStar', 'imgMax', 'boxFaxiang'] as const;
const price = [{ id: 7, cnt: 3 }];

test.each<[string, Given<HeroUpInfo>, Partial<HeroSimple>, shown: string, label: string, red: boolean]>([
  ['a next level', { upCost: price }, {}, 'btnUp', '升级', true],
  ['one that is too dear', { upCost: [...price, { id: 8, cnt: 1 }] }, {}, 'btnUp', '升级', false],
  ['several at once', { upLvCnt: 5, oneKeyUpLv: 20 }, {}, 'btnUp btnOneKey', '升5级', false],
  ['a breakthrough', { isTupo: 1, oneKeyUpLv: 20 }, {}, 'btnTupo', '升级', false],
  ['too few stars', { maxLvType: 1 }, {}, 'btnStar', '升级', false],
  ['the highest level', { maxLvType: 2 }, {}, 'imgMax', '升级', false],
  ['the others to wait for', { maxLvType: 3, maxLvParam: 60 }, {}, 'btnUp', '升级', false],
  ['a saint', { isTupo: 1 }, { camp: 6 }, 'boxFaxiang', '升级', false],
])('%s: the page offers just that', (_what, info, fields, shown, label, red) => {
  push('GC_ITEM_LIST', { items: [{ id: 7, cnt: 3 }] });
  tell(info, hero('a', fields));
  const seen = controls.filter((name) => page.ui[name].visible).join(' ');
  expect([seen, btnUp.label, page.ui.redUp.visible]).toEqual([shown, label, red]);
  expect(btnUp.x).toBe(btnOneKey.visible ? 20 : 152);
  const { txtNote, btnRebirth } = page.ui;
  expect(txtNote.visible && txtNote.text.includes('60级后')).toBe(info.maxLvType === 3);
  expect(btnRebirth.visible).toBe(fields.camp !== 6);
});

test.each<[string, Partial<HeroSimple>]>([
  ['a rollback', { lv: 1, star: 5 }],
  ['a skin', { isHuanHua: 1, body: 7 }],
])('a hero whom %s has changed is asked for anew, once', (_what, change) => {
  push('GC_HERO_ADD', { hero: hero('a', change) });
  frame.tick(16);
  expect(sent.map(({ name }) => name)).toEqual(['CG_HERO_UP_QUERY']);
  tell({}, hero('a', change));
  frame.tick(16);
  expect([currentHero.detail?.heroSimple, sent.length]).toMatchObject([change, 1]);
});

test('the lock waits for its answer and follows the roster', () => {
  btnLock.emit('click');
  btnLock.emit('click');
  expect(sent.map(({ name }) => name)).toEqual(['CG_HERO_LOCK']);
  push('GC_HERO_LOCK', { heroUuid: 'a', hero: hero('a', { isLock: 1 }) });
  expect(btnLock.label).toBe('解锁');
  btnLock.emit('click');
  expect(sent).toHaveLength(2);
});

test('a breakthrough is shown before it is made, is asked for once, and is celebrated', () => {
  const celebrate = vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});
  tell({ isTupo: 1, leftAttr: [{ key: 101, value: 1 }], rightAttr: [{ key: 101, value: 3 }] });
  btnTupo.emit('click');
  expect([dialog.ui.attrs.cnt, dialog.ui.attrs.y]).toEqual([1, 201]);
  dialog.ui.btnOk.emit('click');
  btnTupo.emit('click');
  dialog.ui.btnOk.emit('click');
  expect(levelled()).toEqual([{ heroUuid: 'a', kind: 1 }]);
  answer(1);
  expect([celebrate.mock.calls.length, dialog.isOpen]).toEqual([1, false]);
});
