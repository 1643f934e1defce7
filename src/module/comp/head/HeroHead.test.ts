import { expect, test, vi } from 'vitest';
import { blankWidget } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { stage } from '../../../engine/stage';
import { List } from '../../../engine/ui';
import { CombatObjInfo, DrawResult, HeroSimple, PetBase } from '../../../net/wire/records';
import { HeroHead } from './HeroHead';
import { HeroHeadList } from './HeroHeadList';
import { HeroTeam } from './HeroTeam';
import { type HeadEntry, type HeadMarks, lookOf, marksOf, NOBODY } from './headLook';

const hero = (fields: Partial<HeroSimple> = {}) =>
  Object.assign(new HeroSimple(), { id: 1, icon: 1004, lv: 9, star: 5, camp: 4, color: 5 }, fields);

const names: Record<string, string> = {
  touxianglianjie: 'link',
  touxiangsuo: 'lock',
  wuping2: 'task',
  zhuzhen: 'backup',
  zhuzhandi: 'help',
  hongdian: 'red',
  color_he: 'core',
  image_xin: 'new',
  minghundi: 'faxiang',
};

/** What lies on a head, from the bottom to the top. */
function marksOn(entry: HeadEntry | null, told: HeadMarks = {}) {
  const found = marksOf(lookOf(entry), told).map(({ skin, text }) => {
    const name = Object.keys(names).find((part) => skin.includes(part));
    return names[name ?? ''] + (name === 'minghundi' ? text?.text : '');
  });
  return found.join(' ');
}

test.each<[marks: string, entry: HeadEntry | null, told?: HeadMarks]>([
  ['', hero()],
  ['core', hero({ colorBiaoQian: 1 })],
  ['faxiang12', hero({ camp: 6, faXiangLv: 12 })],
  ['', hero({ camp: 6 })],
  ['', hero({ camp: 5, faXiangLv: 12 })],
  ['new', Object.assign(new DrawResult(hero()), { isNew: 1 })],
  ['', Object.assign(new CombatObjInfo(), { camp: 6, icon: 1 })],
  ['link lock task backup help red', null, { red: true, help: true, backup: true, task: true, lock: true, link: true }],
  ['core lock new', Object.assign(new DrawResult(hero({ colorBiaoQian: 1 })), { isNew: 1 }), { lock: true }],
])('marks on a head: %s', (marks, entry, told) => {
  expect(marksOn(entry, told)).toBe(marks);
});

test('pets and fighters have heads, too', () => {
  const pet = Object.assign(new PetBase(), { icon: 7601, color: 6, star: 8, lv: 12, faxiangLv: -1 });
  expect(lookOf(pet)).toMatchObject({ icon: 7601, frame: 6, stars: 8, lv: 12 });
  const fighter = Object.assign(new CombatObjInfo(), { icon: 5, star: 16, lv: 3 });
  expect(lookOf(fighter)).toMatchObject({ icon: 5, frame: 8, stars: 16, lv: 3, isShared: false });
  expect(lookOf(new DrawResult())).toEqual(NOBODY);
});

test('a head that gets somebody else keeps nothing of the one before; an empty one keeps the lock', () => {
  const head = blankWidget(HeroHead);
  head.isHeart = true;
  head.data = Object.assign(new DrawResult(hero({ star: 21, colorBiaoQian: 1 })), { isNew: 1 });
  head.marks = { lock: true, link: true };
  head.setIcon(7);
  expect(head.ui._stars).toMatchObject({ data: 21, x: 128 - 60 - 4, y: 97 });
  head.data = hero({ star: 3, lv: 0 });
  expect(head.marks).toEqual({});
  head.marks = { lock: true, link: true, level: 9 };
  expect(head.ui.txtLv.text).toBe('9');
  head.marks = { lock: true, link: true };
  expect([head.ui.imgIcon.skin, head.ui.txtLv.text]).toEqual(['res/image/com/heroHead/1004.png', '']);
  expect(head.ui._stars).toMatchObject({ data: 3, x: 128 - 78, y: 101 });
  head.marks = { lock: true, link: true, level: 9 };
  head.data = null;
  expect([head.ui.imgBg.skin, head.ui.imgIcon.skin, head.ui._stars.data, head.ui.txtLv.text]).toEqual(['', '', 0, '']);
  expect(head.marks).toEqual({ lock: true, link: false });
});

test('a portrait stands where its kind does, also in a mirrored head', () => {
  const head = blankWidget(HeroHead);
  const placeOf = (icon: number) => {
    head.data = hero({ icon });
    return head.ui.imgIcon.x + head.ui.imgIcon.y / 100;
  };
  const facing = [placeOf(101), placeOf(1004)];
  head.ui.imgIcon.scaleX = -1;
  expect([...facing, placeOf(101)]).toEqual([14.12, 10.12, 116.12]);
});

test('an empty head can show what a hero must have', () => {
  const head = blankWidget(HeroHead);
  head.data = null;
  head.setStar(9);
  head.setCamp(5);
  expect(head.ui.imgBg.skin).toBe('ui/com/common/cm_frame_touxiang6.png');
  expect(head.ui.imgCamp.skin).toBe('ui/com/common/cm_type_s5.png');
  head.data = hero({ camp: 0 });
  expect(head.ui.imgCamp.skin).toBe('');
});

test('a team hands each head the hero of its place', () => {
  const owner = stage.addChild(new HeroHead());
  const heads = [0, 1, 2].map(() => owner.addChild(blankWidget(HeroHead)));
  const team = owner.addScript(new HeroTeam());
  const heard = vi.fn();
  team.onHeadEvt = heard;
  const [first, second] = [hero(), hero({ id: 2 })];
  team.data = [first, second];
  for (const head of heads) head.emit('click');
  expect(heard.mock.calls).toEqual([[first], [second], [null]]);
  expect(team.displayWidth).toBe(260);
  owner.destroy();
});

test('the cells of a list lose the marks of those they showed before', () => {
  const list = new List().setSize(130, 140);
  list.template = () => blankWidget(HeroHead).setSize(130, 140);
  const heroes = list.addScript(new HeroHeadList());
  stage.addChild(list);
  const [low, high] = [hero({ lv: 1 }), hero({ lv: 100 })];
  heroes.marksOf = (entry) => ({ select: entry === low });
  heroes.order = (one, other) => other.lv - one.lv;
  heroes.dataSource = [low, high];
  const cell = () => list.cells[0] as HeroHead;
  expect([cell().data, cell().select]).toEqual([high, false]);
  list.scrollTo(1);
  expect([cell().data, cell().select]).toEqual([low, true]);
  list.scrollTo(0);
  expect([cell().data, cell().select]).toEqual([high, false]);
  list.destroy();
});

test('a head that is held is not tapped when it is released', () => {
  const list = stage.addChild(new List().setSize(130, 140));
  list.template = () => blankWidget(HeroHead).setSize(130, 140);
  const heroes = list.addScript(new HeroHeadList());
  const [onTap, onHold] = [vi.fn(), vi.fn()];
  heroes.onHold = onHold;
  heroes.dataSource = [hero()];
  heroes.onTap = onTap;
  const press = (ms: number) => {
    for (const kind of ['down', 'up', 'click'] as const) {
      list.mouseHandler?.(kind, 0, new Press(list.cells[0], 0, 0));
      list.cells[0].emit(kind);
      if (kind === 'down') frame.tick(ms);
    }
  };
  press(800);
  expect([onHold.mock.calls.length, onTap.mock.calls.length]).toEqual([1, 0]);
  press(100);
  expect([onHold.mock.calls.length, onTap.mock.calls.length]).toEqual([1, 1]);
  list.destroy();
});
