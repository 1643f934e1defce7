import { expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { tweens } from '../../engine/tweens';
import { FierceWarBoss } from './FierceWarBoss';
import { FierceWarEnterPanel } from './FierceWarEnterPanel';
import { FierceWarTower } from './FierceWarTower';

const { sent } = fakeServer();
const OWN = 1;

test('a boss enters with the health that he has, and is dead when he has none', () => {
  const boss = blankWidget(FierceWarBoss);
  const tell = (hpRate: number, clan = 2) => boss.setData({ clan, name: 'a', hpRate }, OWN);
  const { boxFight, btnFight, txtRate } = boss.ui;
  tell(-1);
  expect(boxFight.visible).toBe(false);
  tell(40);
  expect([boxFight.visible, btnFight.visible, txtRate.text]).toEqual([true, false, '40%']);
  const now = performance.now();
  for (const ms of [0, 600, 700, 1300, 1400]) tweens.run(now + ms);
  expect([btnFight.visible, Reflect.get(boss, 'shown').share]).toEqual([true, 0.4]);
  tell(-1);
  tell(0);
  expect(boxFight.visible).toBe(false);
  tell(30, OWN);
  expect([boxFight.visible, btnFight.visible]).toEqual([true, false]);
});

test('a boss who rests can be challenged later', () => {
  const boss = blankWidget(FierceWarBoss);
  const { btnFight } = boss.ui;
  boss.setFightTime(Date.now() + 65_500);
  expect([btnFight.disabled, btnFight.label]).toEqual([true, '1分5秒']);
  boss.setFightTime(-1);
  expect([btnFight.disabled, btnFight.label]).toEqual([false, '挑战']);
});

test('the chain of a destroyed tower is gone', () => {
  const tower = blankWidget(FierceWarTower);
  const show = (towerID: number, state: number) => tower.setData({ towerID, name: 'a', state, leftTime: 0 });
  show(5, 1);
  expect([tower.chain.children.length, tower.chain.scaleX]).toEqual([1, -1]);
  show(5, 2);
  expect(tower.chain.children.length).toBe(0);
});

test('an advert that is followed is not reported as closed', () => {
  const panel = showBlank(FierceWarEnterPanel);
  const leave = (act: () => void) => {
    panel.GC_FIERCEWAR_ENTER('', 0, [], 7);
    sent.length = 0;
    act();
    return sent.map(({ name }) => name);
  };
  expect(leave(() => panel.close())).toEqual(['CG_COMMON_AD_CLOSE']);
  expect(leave(() => panel.ui.btnGo.emit('click'))).toEqual(['CG_PANEL_OPEN']);
});
