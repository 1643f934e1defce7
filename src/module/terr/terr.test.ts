import { expect, test, vi } from 'vitest';
import { blankWidget } from '../../core/ui/testing';
import { HeroSimple, RoleBase } from '../../net/wire/records';
import { TerrWarReportItem } from './TerrWarReportItem';
import { TerrWarTower } from './TerrWarTower';

const stamp = (name: string) => `ui/cn/terr/zb_font_${name}.png`;

test.each([
  ['own', 1, [stamp('sheng'), stamp('bai'), stamp('ping'), '']],
  ['enemy', 2, [stamp('bai'), stamp('sheng'), stamp('ping'), '']],
])('a tower tells how its lane has ended: %s', (_, side, stamps) => {
  const tower = blankWidget(TerrWarTower);
  tower.setIcon(side, 1);
  const show = (result: number, phase = 3) => {
    tower.setData({ teamCnt: [0], teamAllCnt: [3] }, phase, [result]);
    return tower.ui.imgResult.skin;
  };
  expect([1, 0, 2, 3].map((result) => show(result))).toEqual(stamps);
  expect(tower.childByName('fire')).toBeTruthy();
  expect(show(1, 1)).toBe('');
  expect([tower.ui.txtCount.text, tower.ui.imgPlace.visible]).toEqual(side === 1 ? ['0/3', true] : ['', false]);
});

test('a report opens and closes, and tells its list', () => {
  const row = blankWidget(TerrWarReportItem);
  const tell = vi.fn();
  row.onReflush = tell;
  const objList = [1, 2, 1].map((side) => ({ side, heroSimple: new HeroSimple() }));
  const [atkRoleBase, defRoleBase] = [new RoleBase(), new RoleBase()];
  const report = { atkRoleBase, defRoleBase, result: 1, videoUuid: 'v', teamList: [{ teamIndex: 1, objList }] };
  row.setData(report, false);
  const { btnOpen, boxHeroes, teamLeft, teamRight } = row.ui;
  expect([row.height, boxHeroes.visible]).toEqual([140, false]);
  btnOpen.emit('click');
  expect([row.height, boxHeroes.visible, teamLeft.data?.length, teamRight.data?.length]).toEqual([231, true, 2, 1]);
  btnOpen.emit('click');
  expect([row.height, tell.mock.calls.length]).toEqual([140, 2]);
});
