import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels, register } from '../../../core/screen';
import '../../../core/ui/Alert';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { MsgSender } from '../../../net/MsgSender';
import '../../combat/CombatDispatch';
import { readyHero } from '../../combat/lineUp/testHeroes';
import { ZhuZhenPanel } from './ZhuZhenPanel';

const { sent, bring, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
const celebrate = vi.fn();
register({ CommonUpPanel: { getInstance: () => ({ open: celebrate }) } });

const panel = showBlank(ZhuZhenPanel);
const { heads, txtAttr1, btnSave } = panel.ui;

const heroes = [
  readyHero(1, { isSelect: 3, hero: { star: 18, camp: 6, faXiangLv: 2 } }),
  readyHero(2, { isSelect: 4, hero: { star: 16 } }),
  readyHero(3, { hero: { star: 16, linkHeroUuid: 'u5' } }),
  readyHero(4, { hero: { id: 2, heroUuid: 'double' } }),
  readyHero(5, { isSelect: 1 }),
];
const rows = (...values: [cond: number, value: number][]) =>
  values.map(([cond, value]) => ({ cond, value, isShow: 0 }));

const tap = (index: number) => heads.onTap!(panel.objList[index], index);
const chosen = () => panel.zhuZhenList.map(({ heroUuid }) => heroUuid);
const lastTip = () => tips.mock.lastCall?.[0];

function open(isSecondOpen = 1) {
  panel.close();
  MsgSender.CG_COMBAT_BACKUP_QUERY();
  push('GC_COMBAT_BACKUP_BASE', { cond: [{ isOpen: 1 }, { isOpen: isSecondOpen }] });
  bring('GC_COMBAT_BACKUP_LIST', { objList: heroes });
  frame.tick(3000);
  sent.length = 0;
}

beforeEach(() => {
  push('GC_COMBAT_BACKUP_ATTR', { starAttrs: rows([16, 125], [18, 1000]), shenmoAttrs: rows([2, 125]) });
  open();
  vi.clearAllMocks();
});

test('stars and, of saints, faxiang levels make the bonus; who leaves makes room in front', () => {
  expect([chosen(), txtAttr1.text]).toEqual([['u1', 'u2'], '12.5%']);
  tap(2);
  expect(lastTip()).toBe('助战英雄已满');
  tap(0);
  expect([chosen(), txtAttr1.text]).toEqual([['u2'], '1.25%']);
  expect(panel.objList[1].isSelect).toBe(3);
  btnSave.onClick!();
  // Somebody else could help, too.
  expect(sent).toEqual([]);
  ask.mock.lastCall![2]!(true);
  btnSave.onClick!();
  expect(sent).toMatchObject([{ name: 'CG_COMBAT_BACKUP_DO', fields: { heroUuids: 'u2|' } }]);
  push('GC_COMBAT_BACKUP_DO', { heroes: [heroes[1].heroSimple] });
  expect(celebrate).toHaveBeenCalledExactlyOnceWith(90, panel.zhuZhenList, '1.25%');
  btnSave.onClick!();
  expect([lastTip(), sent.length]).toEqual(['已保存', 1]);
});

test('what stands in the way is told, or settled by the server', () => {
  tap(0);
  tap(3);
  expect(lastTip()).toBe('同名英雄已助阵');
  tap(4);
  expect(ask.mock.lastCall![1]).toMatch(/^该英雄<span.*已在玩法阵容中上阵/);
  tap(2);
  expect(ask.mock.lastCall![1]).toMatch(/^该英雄的链接英雄<span/);
  ask.mock.lastCall![2]!();
  expect(sent).toMatchObject([{ name: 'CG_COMBAT_BACKUP_DOWN', fields: { heroUuid: 'u3' } }]);
  push('GC_COMBAT_BACKUP_DOWN', { heroUuid: 'u5', flag: 1, heroes: [heroes[1].heroSimple] });
  tap(2);
  expect(chosen()).toEqual(['u2', 'u3']);
});

test('with one place open only one can help', () => {
  open(0);
  tap(0);
  tap(2);
  expect([lastTip(), chosen()]).toEqual(['助战英雄已满', ['u2']]);
});

test('an answer that comes after the player has closed the dialog does not open it again', () => {
  MsgSender.CG_COMBAT_BACKUP_QUERY();
  panel.close();
  push('GC_COMBAT_BACKUP_LIST', { objList: heroes });
  expect(panel.isOpen).toBe(false);
});
