import { afterAll, beforeAll, expect, test } from 'vitest';
import type { UnionWarTargetRole } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

/** Lets the server go on to another phase, and looks. */
async function comeTo(phase: number) {
  await game.command(`phase union ${phase}`);
  await game.read(({ MsgSender }) => MsgSender.CG_PANEL_OPEN(2232, ''));
}

test('before the war the clan sees whom it has drawn', async () => {
  await comeTo(3);
  await game.at('ClanBattlePanel');
  expect(await game.read(({ ClanBattlePanel }) => ClanBattlePanel.ui.btnFight.visible)).toBe(false);
  await game.tap(({ ClanBattlePanel }) => ClanBattlePanel.ui.btnMatch);
  await game.at('ClanBattleListPanel');
  await game.read(({ ClanBattleListPanel }) => ClanBattleListPanel.close());
});

test('a won challenge takes points from the member who was struck', async () => {
  await comeTo(4);
  await game.tap(({ ClanBattlePanel }) => ClanBattlePanel.ui.btnFight);
  await game.until(({ ClanBattlePanel }) => ClanBattlePanel.ui.listOther.array.length > 0);
  const row = () =>
    game.read(({ ClanBattlePanel }) => {
      const { listOther } = ClanBattlePanel.ui;
      return (listOther.array[listOther.startIndex] as UnionWarTargetRole).roleBase.uuid;
    });
  const uuid = await row();
  await game.tap(({ ClanBattlePanel }) => ClanBattlePanel.ui.listOther.cells[0]);
  await game.at('ClanBattleInfoPanel');
  await game.until(({ ClanBattleInfoPanel }) => ClanBattleInfoPanel.ui.boxChallenge.visible);
  await game.tap(({ ClanBattleInfoPanel }) => ClanBattleInfoPanel.ui.btnFight);
  await game.fight();
  await game.until(({ ClanBattlePanel, CombatPanel }) => ClanBattlePanel.visible && !CombatPanel.isOpen);
  const left = await game.read(({ ClanBattlePanel }, uuid: string) => {
    const members = ClanBattlePanel.ui.listOther.array as readonly UnionWarTargetRole[];
    return members.find(({ roleBase }) => roleBase.uuid === uuid)?.star;
  }, uuid);
  expect(left).toBe(0);
});

test('afterwards everybody opens one box', async () => {
  await comeTo(5);
  await game.until(({ ClanBattlePanel }) => ClanBattlePanel.ui.txtNote.html !== '');
  await game.tap(({ ClanBattlePanel }) => ClanBattlePanel.ui.btnBox);
  await game.at('ClanBattleBoxPanel');
  await game.tap(({ ClanBattleBoxPanel }) => ClanBattleBoxPanel.ui.list.cells[0]);
  const name = await game.read(({ RoleData }) => RoleData.data!.name);
  await game.until(
    ({ ClanBattleBoxPanel }, name: string) => (ClanBattleBoxPanel.ui.list.array[0] as { name: string }).name === name,
    name,
  );
  expect(game.complaints).toEqual([]);
});
