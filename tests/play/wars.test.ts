import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { LogList } from '../../src/module/comp/feature/LogList';
import type { GcldCityCallItem } from '../../src/module/gcld/GcldCityCallItem';
import type { TileMapView } from '../../src/module/places/TileMapView';
import { Game } from './Game';

const WAR = 2226;
/** A city of others beside the player's own. */
const TARGET = '6';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const ask = () => game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), WAR);

const mapOf = ({ GcldMainPanel }: Panels) => {
  const map = GcldMainPanel.ui.boxMap.children[0] as TileMapView;
  return map.width ? map : undefined;
};
/** Once it is there and rests. */
const placeOfMap = async () => {
  const { x, y } = await game.place(mapOf);
  return `${Math.round(x)}, ${Math.round(y)}`;
};

test('the player signs up, and enters the war when it has begun', async () => {
  await ask();
  await game.at('GcldEnrollPanel');
  await game.tap(({ GcldEnrollPanel }) => GcldEnrollPanel.ui.btnGo);
  await game.until(({ GcldEnrollPanel }) => GcldEnrollPanel.ui.btnGo.disabled);
  expect(await game.tips()).toContain('报名成功');
  await game.read(({ GcldEnrollPanel }) => GcldEnrollPanel.close());
  await game.command('phase city 3');
  await ask();
  await game.at('GcldMainPanel');
});

test('a finger moves the map from any spot, and the small map leads back', async () => {
  const before = await placeOfMap();
  await game.drag({ x: 180, y: 500 }, { x: 60, y: 250 });
  expect(await placeOfMap()).not.toBe(before);
  await game.tap(({ GcldMainPanel }) => GcldMainPanel.ui.btnMap);
  await game.at('GcldMapPanel');
  // The player's own city lies on top.
  await game.tap(({ GcldMapPanel }) => GcldMapPanel.ui.boxMap.children[0].children.at(-1));
  await game.until(({ GcldMapPanel }) => !GcldMapPanel.isOpen);
  expect(await placeOfMap()).toBe(before);
});

test('a won fight takes a city for the camp, and others can be sent there', async () => {
  await game.tap(({ GcldMainPanel }, id: string) => {
    const map = GcldMainPanel.ui.boxMap.children[0] as TileMapView;
    return map.content.childAt(1)?.childByName(id);
  }, TARGET);
  await game.at('GcldCityPanel');
  await game.tap(({ GcldCityPanel }) => GcldCityPanel.ui.btnAct);
  await game.fight();
  await game.until(({ GcldCityPanel }) => GcldCityPanel.ui.btnAct.label === '驻守');
  await game.tap(({ GcldCityPanel }) => GcldCityPanel.ui.btnCall);
  await game.at('GcldCityCallPanel');
  const rows = () => game.read(({ GcldCityCallPanel }) => GcldCityCallPanel.ui.list.array.length);
  const before = await rows();
  await game.tap(({ GcldCityCallPanel }) => (GcldCityCallPanel.ui.list.cells[0] as GcldCityCallItem).ui.btnCall);
  await game.until(({ tips }) => tips.some((tip) => tip.startsWith('成功调遣')));
  expect(await rows()).toBe(before - 1);
  await game.read(({ GcldCityCallPanel }) => GcldCityCallPanel.close());
  await game.tap(({ GcldCityPanel }) => GcldCityPanel.ui.btnBack);
  await game.at('GcldMainPanel');
});

test('the log tells of it, and what the cities bring is collected', async () => {
  await game.tap(({ GcldMainPanel }) => GcldMainPanel.ui.btnLog);
  await game.at('GcldLogPanel');
  await game.until(({ GcldLogPanel }) => {
    const [log] = GcldLogPanel.ui.boxLog.children as [LogList];
    return log.entries.some(({ html }) => html.includes('涿鹿'));
  });
  await game.tap(({ GcldLogPanel }) => GcldLogPanel.ui.btnClose);
  await game.until(({ GcldLogPanel }) => !GcldLogPanel.isOpen);
  await game.tap(({ GcldMainPanel }) => GcldMainPanel.ui.btnOneKey);
  await game.at('CommonRewardPanel');
  await game.read(({ CommonRewardPanel }) => CommonRewardPanel.close());
  expect(await game.read(({ GcldMainPanel }) => GcldMainPanel.ui.btnOneKey.disabled)).toBe(true);
  expect(game.complaints).toEqual([]);
});
