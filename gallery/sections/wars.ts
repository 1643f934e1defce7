import { getStamp } from '../../src/core/text';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { FierceWarBoss } from '../../src/module/fierceWar/FierceWarBoss';
import { FierceWarTower } from '../../src/module/fierceWar/FierceWarTower';
import { TerrWarReportItem } from '../../src/module/terr/TerrWarReportItem';
import { TerrWarTower } from '../../src/module/terr/TerrWarTower';
import { RoleBase } from '../../src/net/wire/records';
import { button } from '../looks';
import type { Page } from '../Page';
import { hero } from './heads';

const OWN = 1;

function showBosses(page: Page) {
  page.heading('Bosses of the fierce war');
  const boss = { clan: 2, name: '刑天' };
  const place = () => page.add('', new Node().setSize(672, 660)).addChild(new FierceWarBoss()).setPos(120, 180);
  const other = place();
  other.setData({ ...boss, hpRate: 64 }, OWN);
  page.add(
    '',
    button('rests', () => other.setFightTime(getStamp(65)), 'lan'),
  );
  for (const hpRate of [-1, 40, 0]) {
    page.add(
      '',
      button(`${hpRate}%`, () => other.setData({ ...boss, hpRate }, OWN), 'lan'),
    );
  }
  place().setData({ clan: 1, name: '后羿', hpRate: 100 }, OWN);
}

function showTowers(page: Page) {
  page.heading('Its towers');
  for (const state of [0, 1, 2]) {
    const tower = page.add(['stands', 'under attack', 'destroyed'][state], new FierceWarTower().setSize(196, 372));
    tower.setData({ towerID: 1 + 2 * state, name: '天枢塔', state, leftTime: state === 1 ? getStamp(3725) : 0 });
  }
}

function showLanes(page: Page) {
  page.heading('The war for territories');
  const teams = { teamCnt: [2, 3, 0], teamAllCnt: [3, 3, 3] };
  for (const side of [1, 2]) {
    for (const phase of [1, 2, 3]) {
      const lane = phase - 1;
      const tower = page.add(`side ${side}, phase ${phase}`, new TerrWarTower().setSize(196, 230));
      tower.index = lane;
      tower.setIcon(side, phase);
      if (side !== OWN) tower.setEnemyBanner();
      tower.setData(teams, phase, [1, 2, 0]);
    }
  }
  const role = (name: string, head: number) => set(new RoleBase(), { name, head, lv: 86, zhandouli: 3_860_000 });
  const objList = [1014, 2014, 3014, 2007, 3010, 1004].flatMap((icon) =>
    [1, 2].map((side) => ({ side, heroSimple: hero({ icon }) })),
  );
  for (const result of [1, 2]) {
    const report = { atkRoleBase: role('青云', 1004), defRoleBase: role('一二三四五六七八', 1005), result };
    const row = page.add('opens', new TerrWarReportItem().setSize(640, 140));
    row.setData({ ...report, videoUuid: 'v1', teamList: [{ teamIndex: 1, objList }] }, result === 2);
  }
}

export function show(page: Page) {
  showBosses(page);
  showTowers(page);
  showLanes(page);
}
